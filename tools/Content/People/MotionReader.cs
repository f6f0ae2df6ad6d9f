/*
 * Converts motion statements into animation records with timelines for bones and slots. Add reads
 * the header, sends show lines to ReadShow and the others to ReadBone, which chooses the sign and
 * rest value and leaves the keys to Keys. Finished motions gather in Animations, where later ones
 * find their layers.
 */
using System.Numerics;
using Content.Pen;
using Engine.Formats;

namespace Content.People;

/// <summary>Reads "motion NAME [LAYER ...] [length=SECONDS]" with its turn, move, size and show lines. Angles are clockwise, y is down.</summary>
sealed class MotionReader(Rig rig, Func<string, bool> isSlot)
{
    const int KeysPerWave = 16;

    public List<AnimationRecord> Animations { get; } = [];

    /// <summary>
    /// A motion joins the list after its lines are read, so it can name neither itself nor a later
    /// one as a layer, which rules out cycles.
    /// </summary>
    public string Known(string motion, Statement statement) =>
        Animations.Exists(animation => animation.name == motion) ? motion : throw statement.Mistake($"an earlier motion instead of '{motion}'");

    public void Add(Statement statement)
    {
        var animation = new AnimationRecord
        {
            name = statement.Argument(0),
            duration = statement.Option("length", 4f),
            layers = [.. statement.Arguments.Skip(1).Select(layer => Known(layer, statement))],
        };
        foreach (var line in statement.Children)
            if (line.Command == "show")
                animation.slots.Add(ReadShow(line));
            else
                animation.bones.AddRange(ReadBone(line, animation.duration));
        Animations.Add(animation);
    }

    SlotTimelineRecord ReadShow(Statement line) => new()
    {
        slot = isSlot(line.Argument(0)) ? line.Argument(0) : throw line.Mistake($"a slot instead of '{line.Argument(0)}'"),
        attachments = [.. TimedValues(line).Select(key => new AttachmentKeyRecord { time = key.Time, name = key.Value })],
    };

    IEnumerable<BoneTimelineRecord> ReadBone(Statement line, float duration)
    {
        var bone = rig.Known(line.Argument(0), line);
        // Pen files measure clockwise with y down, so angles and vertical moves change sign: "move
        // hip 3,5" yields 3,-5. A turn is divided among the rig's steps, so 30 degrees at a share
        // of 0.5 yields -15. Sizes rest at 1, the others at 0.
        return line.Command switch
        {
            "turn" => rig.StepsOf(bone).Select(step =>
                new BoneTimelineRecord { bone = step.Bone, rotate = Keys(line, duration, new Vector2(-step.Share, 0), Vector2.Zero) }),
            "move" => [new BoneTimelineRecord { bone = bone, translate = Keys(line, duration, new Vector2(1, -1), Vector2.Zero) }],
            "size" => [new BoneTimelineRecord { bone = bone, scale = Keys(line, duration, Vector2.One, Vector2.One) }],
            _ => throw line.Mistake($"turn, move, size or show instead of '{line.Command}'"),
        };
    }

    /// <summary>One value, several of the form time:value, or a sine wave around the rest value.</summary>
    static List<PoseKeyRecord> Keys(Statement line, float duration, Vector2 factor, Vector2 rest)
    {
        if (line.Option("wave") is null)
            return [.. TimedValues(line).Select(key => Key(key.Time, line.ToPair(key.Value) * factor, KeyEase.Smooth))];

        var amplitude = line.Option("wave", Vector2.Zero) * factor;
        var cycles = line.Option("cycles", 1f);
        var lag = line.Option("lag", 0f);
        // With length=4 and cycles=2 there are 32 intervals of 0.125 seconds and 33 keys, the last
        // exactly at the end. Whole cycles finish on their starting value; lag=0.25 starts at the
        // rest value minus the amplitude.
        var count = (int)(cycles * KeysPerWave);
        return [.. Enumerable.Range(0, count + 1).Select(i =>
            Key(duration * i / count, rest + amplitude * MathF.Sin(MathF.Tau * (cycles * i / count - lag)), KeyEase.Linear))];
    }

    static PoseKeyRecord Key(float time, Vector2 value, KeyEase ease) =>
        new() { time = MathF.Round(time, 4), x = MathF.Round(value.X, 4), y = MathF.Round(value.Y, 4), ease = ease };

    /// <summary>
    /// Reads Words because Arguments would drop a pair such as 3,5, which looks like a landmark.
    /// "1.5:3,5" gives time 1.5 and "3,5"; a word without a colon gets time 0.
    /// </summary>
    static IEnumerable<(float Time, string Value)> TimedValues(Statement line) =>
        line.Words.Skip(2).Select(word => word.Split(':') is [var time, var value] ? (line.ToNumber(time), value) : (0, word));
}
