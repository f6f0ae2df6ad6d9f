namespace Quenlith;

/// <summary>Tells that the network can't be reached.</summary>
public class NoNetworkPopup : BasePopup, IClosable
{
    public void Close(bool immediately) => Quit(immediately);
}
