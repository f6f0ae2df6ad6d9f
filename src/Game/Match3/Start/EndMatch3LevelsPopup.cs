namespace Quenlith.Match3;

/// <summary>Says that the player has won the last level that there is.</summary>
public class EndMatch3LevelsPopup : BasePopup, IClosable
{
    public void Close(bool immediately) => Quit(immediately);
}
