namespace Quenlith;

/// <summary>A screen or popup that the back key closes while it is on top.</summary>
public interface IClosable
{
    void Close(bool immediately);
}
