using Modules.Match3;

namespace Quenlith.Match3;

/// <summary>The board's hints, which the game pauses by disabling this component.</summary>
public class ExternalHintManager : HintManager
{
    public override void LiveUpdate()
    {
        if (IsActive)
            base.LiveUpdate();
    }
}
