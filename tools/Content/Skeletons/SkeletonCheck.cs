using Content.Building;
using Engine.Formats;

namespace Content.Skeletons;

/// <summary>Checks that all names in a skeleton's description resolve and that its key times ascend.</summary>
sealed class SkeletonCheck(JsonSource<SkeletonRecord> source, IReadOnlySet<string> pictures)
{
    readonly SkeletonRecord skeleton = source.Value;

    public void Run()
    {
        Bones();
        Slots();
        Skins();
        for (var i = 0; i < skeleton.animations.Count; i++)
            Animation(skeleton.animations[i], $"animations[{i}]");
    }

    void Bones()
    {
        Expect(skeleton.bones.Count > 0, "bones", "at least one bone");
        Unique(skeleton.bones.Select(bone => bone.name), "bones");
        for (var i = 0; i < skeleton.bones.Count; i++)
            if (i == 0)
                Expect(skeleton.bones[i].parent is null, "bones[0].parent", "no parent of the first bone, which carries all others");
            else
                Known(skeleton.bones[i].parent, skeleton.bones.Take(i).Select(bone => bone.name), $"bones[{i}].parent", "an earlier bone");
    }

    void Slots()
    {
        Unique(skeleton.slots.Select(slot => slot.name), "slots");
        for (var i = 0; i < skeleton.slots.Count; i++)
        {
            var slot = skeleton.slots[i];
            Known(slot.bone, BoneNames, $"slots[{i}].bone", "a bone");
            Attachment(slot.name, slot.attachment, $"slots[{i}].attachment");
            Colour(slot.color, $"slots[{i}].color");
        }
    }

    void Skins()
    {
        Unique(skeleton.skins.Select(skin => skin.name), "skins");
        for (var i = 0; i < skeleton.skins.Count; i++)
        {
            var parts = skeleton.skins[i].attachments;
            for (var j = 0; j < parts.Count; j++)
            {
                var path = $"skins[{i}].attachments[{j}]";
                Known(parts[j].slot, SlotNames, $"{path}.slot", "a slot");
                Expect(pictures.Contains(parts[j].sprite), $"{path}.sprite", $"a picture instead of '{parts[j].sprite}'");
                Colour(parts[j].color, $"{path}.color");
            }
        }
    }

    void Animation(AnimationRecord animation, string path)
    {
        for (var i = 0; i < animation.bones.Count; i++)
        {
            var bone = animation.bones[i];
            Known(bone.bone, BoneNames, $"{path}.bones[{i}].bone", "a bone");
            Times(bone.rotate.Select(key => key.time), $"{path}.bones[{i}].rotate");
            Times(bone.translate.Select(key => key.time), $"{path}.bones[{i}].translate");
            Times(bone.scale.Select(key => key.time), $"{path}.bones[{i}].scale");
        }
        for (var i = 0; i < animation.slots.Count; i++)
        {
            var slot = animation.slots[i];
            Known(slot.slot, SlotNames, $"{path}.slots[{i}].slot", "a slot");
            Times(slot.attachments.Select(key => key.time), $"{path}.slots[{i}].attachments");
            Times(slot.colors.Select(key => key.time), $"{path}.slots[{i}].colors");
            for (var j = 0; j < slot.attachments.Count; j++)
                Attachment(slot.slot, slot.attachments[j].name, $"{path}.slots[{i}].attachments[{j}].name");
            for (var j = 0; j < slot.colors.Count; j++)
                Colour(slot.colors[j].color, $"{path}.slots[{i}].colors[{j}].color");
        }
        for (var i = 0; i < animation.drawOrder.Count; i++)
            Expect(animation.drawOrder[i].slots.Order().SequenceEqual(SlotNames.Order()), $"{path}.drawOrder[{i}].slots", "every slot once");
        Times(animation.drawOrder.Select(key => key.time), $"{path}.drawOrder");
        Times(animation.events.Select(key => key.time), $"{path}.events");

        void Times(IEnumerable<float> times, string at) => source.CheckTimes(times, animation.duration, at);
    }

    IEnumerable<string> BoneNames => skeleton.bones.Select(bone => bone.name);

    IEnumerable<string> SlotNames => skeleton.slots.Select(slot => slot.name);

    void Attachment(string slot, string? name, string path)
    {
        var parts = skeleton.skins.SelectMany(skin => skin.attachments).Where(part => part.slot == slot).Select(part => part.name);
        if (name is not null)
            Known(name, parts, path, $"a part that a skin has for '{slot}'");
    }

    void Unique(IEnumerable<string> names, string path)
    {
        var seen = new HashSet<string>();
        var i = 0;
        foreach (var name in names)
            Expect(name != "" && seen.Add(name), $"{path}[{i++}]", "a unique name");
    }

    void Known(string? name, IEnumerable<string> names, string path, string expected) =>
        Expect(names.Contains(name), path, $"{expected} instead of '{name}'");

    void Colour(float[] colour, string path) => Expect(colour.Length == 4, path, "red, green, blue and alpha");

    void Expect(bool condition, string path, string expected)
    {
        if (!condition)
            throw source.Mistake(path, "expected " + expected);
    }
}
