namespace Quenlith;

/// <summary>Reports that a purchase failed or was cancelled.</summary>
public class BankPurchaseFailPopup : BasePopup, IClosable
{
    public void Close(bool immediately) => Quit(immediately);
}
