using Engine;
using Engine.Animation;

namespace Quenlith;

/// <summary>A developer's aid that previews a skeleton with chosen skins and animations.</summary>
public class TestAnimation : Component
{
    const string DefaultSkin = "default";

    /// <summary>Left empty, it is the first one among the object's children.</summary>
    public SkeletonAnimator? skeletonAnimation;

    public List<SkinData> skins = [];
    public SkinData? skin;
    public List<AnimationData> animations = [];

    /// <summary>The last listing of skins or animations.</summary>
    public string infoBoxMessage = "";

    bool isPlayAnimation;

    SkeletonAnimator Figure => skeletonAnimation ??= Owner.FindInChildren<SkeletonAnimator>(withInactive: true)
        ?? throw new InvalidOperationException($"The animation tester '{Owner.Name}' needs a {nameof(SkeletonAnimator)} on or below it.");

    /// <summary>Shows the chosen skin, or else the first.</summary>
    public void SetCurrentSkin()
    {
        skin ??= skins.FirstOrDefault();
        if (skin is not null)
            CreatedNewSkin(skin);
    }

    /// <inheritdoc cref="SetCurrentSkin"/>
    public void SetSkin() => SetCurrentSkin();

    /// <summary>Merges the parts that the skeleton has, and shows them.</summary>
    public void CreatedNewSkin(SkinData data)
    {
        var merged = new Skin(data.name);
        foreach (var part in data.parts.Select(Figure.Skeleton.Data.FindSkin).OfType<Skin>())
            merged.Add(part);
        Figure.Skeleton.Skin = merged;
        Figure.Apply();
    }

    public void ClearSkin() => CreatedNewSkin(new SkinData { name = DefaultSkin, parts = [DefaultSkin] });

    /// <summary>Starts the first animation and queues the others.</summary>
    public void PlayAnimation()
    {
        foreach (var (index, animation) in animations.Index())
        {
            if (index == 0)
                Figure.Tracks.Play(animation.track, animation.name, animation.isLoop);
            else
                Figure.Tracks.Queue(animation.track, animation.name, animation.isLoop);
        }

        isPlayAnimation = true;
    }

    public void StopAnimation()
    {
        Figure.Tracks.Clear(0);
        isPlayAnimation = false;
    }

    /// <summary>Advances a skeleton whose animator is switched off by one frame, whatever the time scale.</summary>
    public void CustomUpdate()
    {
        if (isPlayAnimation)
            Figure.Advance(Time.RealDelta);
    }

    public void GetSkinsInfo() => ShowInfo("------ Skins ------", Figure.Skeleton.Data.Skins.Select(each => each.Name));

    public void GetAnimationsInfo() => ShowInfo("------ Animations ------", Figure.Skeleton.Data.Animations.Select(each => each.Name));

    public void ClearInfo() => infoBoxMessage = "";

    /// <summary>Does nothing: a skeleton keeps its material when its skin changes.</summary>
    public void FixCharacterMaterials() { }

    protected override void OnEnabled() => SetCurrentSkin();

    protected override void OnDisabled() => StopAnimation();

    void ShowInfo(string header, IEnumerable<string> names)
    {
        infoBoxMessage = string.Join('\n', names);
        Log.Info(header);
        Log.Info(infoBoxMessage);
    }

    /// <summary>A named combination of the skeleton's skins.</summary>
    public class SkinData
    {
        public string name = "";
        public List<string> parts = [];

        public override string ToString() => name;
    }

    /// <summary>An animation on a track.</summary>
    public class AnimationData
    {
        public bool isLoop;
        public int track;
        public string name = "";

        public override string ToString() => name;
    }
}
