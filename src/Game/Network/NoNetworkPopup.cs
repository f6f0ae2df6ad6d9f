namespace Quenlith;

/// <summary>Reports that the network is unreachable.</summary>
public class NoNetworkPopup : BasePopup, IClosable
{
    public void Close(bool immediately) => Quit(immediately);
}
