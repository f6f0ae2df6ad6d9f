namespace Quenlith.Services;

/// <summary>The argument lists with which the platform's side may call back. A proxy takes only the one that it was made for.</summary>
public interface IPexanorCallback
{
    void OnCallback();
    void OnCallback(string? text);
    void OnCallback(string? text, bool flag);
    void OnCallback(string? text, int number);
    void OnCallback(string? text1, string? text2);
    void OnCallback(string? text1, string? text2, bool flag1, bool flag2);
    void OnCallback(bool flag);
    void OnCallback(int number);
    void OnCallback(string? text1, string? text2, string? text3, int number);
    void OnCallback(string? text1, string? text2, int number);
    void OnCallback(string? text1, string? text2, int number1, int number2);
    void OnCallback(int number, bool flag);
    void OnCallback(string[]? texts);
    void OnCallback(int number, string? text1, string? text2);
    void OnCallback(int number, string? text);
    void OnCallback(int number1, int number2, string? text);
    void OnCallback(int number1, int number2, int number3, string? text);
}
