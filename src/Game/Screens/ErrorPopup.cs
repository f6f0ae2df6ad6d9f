namespace Quenlith;

/// <summary>Reports that something went wrong. Not used by the game.</summary>
public class ErrorPopup : BasePopup, IClosable
{
    public void Close(bool immediately) => Quit(immediately);
}
