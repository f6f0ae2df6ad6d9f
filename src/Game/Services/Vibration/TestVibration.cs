/*
 * Lists the vibration kinds once and draws one button for each; a press plays that kind through
 * QzVibrationManager, so the player's setting and the master switch still apply.
 */
using Engine;

namespace Quenlith.Services;

/// <summary>A debug panel with a button for each kind of vibration.</summary>
public sealed class TestVibration : Component
{
    const float FirstTop = 0.03f;
    const float RowStep = 0.06f;
    const float RowHeight = 0.05f;

    static readonly VibrationType[] kinds = [.. Enum.GetValues<VibrationType>().Where(kind => kind != VibrationType.None)];

    protected override void OnDebugPanel()
    {
        // Row 2 starts at 0.03 + 2 * 0.06 = 0.15 and ends at 0.20, which leaves a gap of 0.01.
        foreach (var (row, kind) in kinds.Index())
            if (DebugRows.Button(FirstTop + row * RowStep, "- " + kind, RowHeight))
                QzVibrationManager.PlayVibration(kind);
    }
}
