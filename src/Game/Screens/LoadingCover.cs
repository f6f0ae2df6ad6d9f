using Engine;
using Engine.Animation;
using Engine.Text;
using Quenlith.Kit;

namespace Quenlith;

/// <summary>The cover between the menu, a story and a level. It is plain, since it blends with a busy picture on either side.</summary>
static class LoadingCover
{
    const float IconSize = 150;
    const float IconStep = 190;
    const float HopHeight = 70;
    const float HopSeconds = 0.5f;
    const float Period = 1.1f;

    /// <summary>Seconds from one icon's hop to the next one's.</summary>
    const float Stagger = 0.15f;

    static readonly string[] icons = ["Interface/heart", "Interface/star", "Interface/gem"];

    /// <summary>Returns the label to type into. Its word stays where it is while dots appear behind it.</summary>
    internal static Label Add(Component cover)
    {
        var quilt = cover.AddPicture("Backgrounds/quilt").Stretched().CatchingTouches();
        foreach (var (index, icon) in icons.Index())
            AddHoppingIcon(quilt.AddGroup("place").At((index - 1) * IconStep, 60), icon, delay: (index + 1) * Stagger);
        return quilt.AddWhiteText("", TextSize.Large).Aligned(TextAlignment.Left).Sized(300, 80).At(40, -110);
    }

    static void AddHoppingIcon(Component place, string icon, float delay)
    {
        var hop = AnimationCurve.Smooth((0, 0), (delay, 0), (delay + HopSeconds / 2, HopHeight), (delay + HopSeconds, 0), (Period, 0));
        var player = place.AddPicture(icon).Sized(IconSize, IconSize).Add<ClipPlayer>();
        player.isUnscaled = true;
        player.clip = new AnimationClip("hop", Period, loops: true).Add("", "anchoredPosition.y", hop);
        player.autoPlay = true;
    }
}
