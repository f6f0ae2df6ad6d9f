using System.Numerics;
using Engine.Tweens;
using Modules.Story;

namespace Screenplay;

/// <summary>Reads the directions for places, props, effects, puppets and signs: "prop lantern, at 300 500, fade in 1".</summary>
sealed class ObjectDirections(StoryDraft draft)
{
    static readonly Vector2 signSize = new(900, 400);

    /// <summary>Reads "hop idle speed 2 mix 0.5": animations, each with its optional pace.</summary>
    internal static StoryObjectAnimationSetData TakeAnimations(Words words, IReadOnlyList<string> known)
    {
        var set = new StoryObjectAnimationSetData();
        do
        {
            var step = new StoryObjectAnimationData(words.TakeOneOf("animation", known));
            step.timeScale = words.Accept("speed") ? words.TakeAmount() : step.timeScale;
            step.mixDuration = words.Accept("mix") ? words.TakeAmount() : step.mixDuration;
            set.Animations.Add(step);
        }
        while (!words.IsEmpty);
        return set;
    }

    internal void Read(string kind, string direction)
    {
        var parts = direction.Split(':', 2, StringSplitOptions.TrimEntries);
        var clauses = parts[0].Split(',', 2);
        var name = new Words(clauses[0]);
        var asset = TakeAsset(kind, name);
        var id = kind == "place" ? Prop.PlaceId : name.Accept("as") ? name.Take("a name") : asset;
        name.End();

        var old = kind == "place" ? null : draft.Stage.Props.GetValueOrDefault(id);
        var prop = Create(kind, asset, id);
        var isNew = old?.Declaration.guid != prop.Declaration.guid;
        if (old is not null)
            prop = isNew ? old.ReplacedBy(prop) : old.Copy();
        if (parts is [_, var text])
            draft.Write(prop.Record is StateTextObjectData sign ? sign.Texts : throw new ScreenplayException("only a sign has a text"), text);

        var motion = new PropMotion(prop, draft.Assets);
        Words.ForEachClause(clauses.ElementAtOrDefault(1) ?? "", words =>
        {
            if (!motion.Accept(words) && PropOptions.Read(prop, words, draft.Assets))
                draft.Cues.Stopped.Add(id);
        });
        Show(id, prop, motion, isNew);
    }

    internal void Hide(Words words)
    {
        var id = words.TakeOneOf("thing on the stage", draft.Stage.Props.Keys.Union(draft.Stage.Unsettled));
        draft.Cues.Stopped.Add(id);
        draft.Stage = draft.Stage.Settle(id) with { Props = draft.Stage.Props.Remove(id) };
    }

    void Show(string id, Prop prop, PropMotion motion, bool isNew)
    {
        if (!motion.IsEmpty)
        {
            draft.Cues.Motions[id] = motion;
            draft.Cues.NeedsSetUp |= isNew || motion.StartsElsewhere(draft.Stage.Props[id]);
        }

        draft.Stage = draft.Stage.Settle(id) with { Props = draft.Stage.Props.SetItem(id, motion.IsEmpty ? prop : motion.End()) };
    }

    string TakeAsset(string kind, Words words) => kind switch
    {
        "effect" => words.TakeOneOf("effect", draft.Assets.Effects),
        "puppet" => words.TakeOneOf("puppet", draft.Assets.Puppets.Keys),
        "sign" => words.Take("a name for the sign"),
        _ => words.TakeOneOf("picture", draft.Assets.Pictures.Keys),
    };

    Prop Create(string kind, string asset, string id)
    {
        var guid = StableNames.GuidOf($"{kind} {asset} {id}");
        return kind switch
        {
            "place" => Prop.Place(new SceneSpriteObjectData { name = asset, guid = guid }, draft.Assets.Pictures[asset]),
            "prop" => new Prop(new SceneSpriteObjectData { name = asset, guid = guid }, new StateSpriteObjectData()),
            "effect" => new Prop(new SceneParticleSystemObjectData { name = asset, type = asset, guid = guid }, new StateParticleSystemObjectData()),
            "puppet" => new Prop(new SceneAnimatedObjectData { name = asset, type = asset, guid = guid }, CreatePuppet(asset)),
            _ => new Prop(new SceneTextObjectData { name = asset, guid = guid }, CreateSign()) { Depth = Lens.FrontDepth },
        };
    }

    StateAnimatedObjectData CreatePuppet(string asset) =>
        new() { animationData = { Animations = [.. draft.Assets.Puppets[asset].Take(1).Select(name => new StoryObjectAnimationData(name))] } };

    static StateTextObjectData CreateSign()
    {
        const float FontSize = 64;
        var sign = new StateTextObjectData { rectSize = signSize, size = FontSize, scrambleMode = Scramble.Lowercase };
        sign.Texts.SetStrings(new LocalizedStringSet());
        return sign;
    }
}
