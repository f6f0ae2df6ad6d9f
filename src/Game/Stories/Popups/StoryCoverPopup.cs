using System.Numerics;
using Engine;
using Engine.Interface;

namespace Quenlith.Story;

/// <summary>Base of the popups that borrow a story's cover from its cell in the menu. The cell takes it back.</summary>
public abstract class StoryCoverPopup : BasePopup
{
    /// <summary>Where the cover flies to.</summary>
    public RectTransform coverTransform = null!;

    protected void BorrowCover(UiCover? cover)
    {
        if (!cover.IsAlive())
            return;

        cover.UpdatePositionDynamic(coverTransform);
        cover.Transform.LocalScale = Vector3.One;
        AddControl(cover);
    }
}
