/*
 * Adapts the platform's typed callbacks to one delegate of any signature. Each overload packs its
 * arguments, in order, into an array, and QzAndroidCallback decides from the time given here
 * whether to run the delegate at once or later. A null delegate makes each call do nothing.
 */
namespace Quenlith.Services;

/// <summary>What the platform's side holds in order to call back. The arguments must be those that the callable takes.</summary>
public sealed class NativeProxyCallback(Delegate? callback, float time) : IPexanorCallback
{
    public const string PEXANOR_INTERFACE_CALLBACK = "com.pexanor.QzActivity.IPexanorCallback";

    readonly QzAndroidCallback proxyCallback = new(callback, time);

    public void OnCallback() => Invoke([]);

    public void OnCallback(string? text) => Invoke([text]);

    public void OnCallback(string? text, bool flag) => Invoke([text, flag]);

    public void OnCallback(string? text, int number) => Invoke([text, number]);

    public void OnCallback(string? text1, string? text2) => Invoke([text1, text2]);

    public void OnCallback(string? text1, string? text2, bool flag1, bool flag2) => Invoke([text1, text2, flag1, flag2]);

    public void OnCallback(bool flag) => Invoke([flag]);

    public void OnCallback(int number) => Invoke([number]);

    public void OnCallback(string? text1, string? text2, string? text3, int number) => Invoke([text1, text2, text3, number]);

    public void OnCallback(string? text1, string? text2, int number) => Invoke([text1, text2, number]);

    public void OnCallback(string? text1, string? text2, int number1, int number2) => Invoke([text1, text2, number1, number2]);

    public void OnCallback(int number, bool flag) => Invoke([number, flag]);

    /// <summary>
    /// The brackets keep the array as one argument. Passed bare, it would convert to object[] and
    /// its strings would be spread over separate parameters.
    /// </summary>
    public void OnCallback(string[]? texts) => Invoke([texts]);

    public void OnCallback(int number, string? text1, string? text2) => Invoke([number, text1, text2]);

    public void OnCallback(int number, string? text) => Invoke([number, text]);

    public void OnCallback(int number1, int number2, string? text) => Invoke([number1, number2, text]);

    public void OnCallback(int number1, int number2, int number3, string? text) => Invoke([number1, number2, number3, text]);

    /// <summary>
    /// The delegate's parameters are matched only at run time: a call with ("a", 3) needs a
    /// delegate taking a string and an int, and a different count or type throws.
    /// </summary>
    void Invoke(object?[] arguments) => proxyCallback.DynamicInvoke(arguments);
}
