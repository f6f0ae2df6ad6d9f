namespace Quenlith;

/// <summary>Reports that something went wrong.</summary>
public class ErrorPopup : BasePopup, IClosable
{
    public void Close(bool immediately) => Quit(immediately);
}
