/*
 * Collects the clauses of one motion direction and derives from them how the prop looks before,
 * during and after it. Accept is called for each clause and fills the sequence, the pending
 * changes and the colour fields. Start, ToRecord and End then work on copies of the starting prop,
 * which itself stays unchanged. They give the full result only once all clauses have been
 * accepted, since a later "repeat" can change where the prop ends.
 */
using Engine;
using Engine.Tweens;
using Modules.Story;

namespace Screenplay;

/// <summary>The tweens of one direction, such as "move 300 0 in 2 OutSine, then fade out in 1", which start from the prop as it stands.</summary>
sealed class PropMotion(Prop start, StoryAssets assets)
{
    /// <summary>
    /// ToRecord puts this very object into the record, so a clause accepted afterwards would alter
    /// that record too.
    /// </summary>
    readonly TweenSequenceInfo sequence = new();
    /// <summary>
    /// The targets of move, turn and grow, kept as actions so that Target can apply them to a fresh
    /// copy each time. Colour and fade are kept apart in tint and fadesIn, because the record needs
    /// the starting colour as well as the target.
    /// </summary>
    readonly List<Action<Prop>> changes = [];
    Color32? tint;
    /// <summary>
    /// Null without a fade, true for "in" and false for "out".
    /// </summary>
    bool? fadesIn;
    bool turnsToMove;
    string? movingAnimation;
    string? finalAnimation;

    /// <summary>
    /// Counts tweens alone: a direction with just "repeat" or "wait" is still empty.
    /// </summary>
    internal bool IsEmpty => sequence.TweenList.Count == 0;

    /// <summary>Takes the clause if it is about motion.</summary>
    internal bool Accept(Words words)
    {
        // "repeat" and "wait" set the whole sequence, unlike "times" and "rest", which ReadPace
        // applies to one tween. "moving" is taken only for puppets; for other things it reaches
        // AcceptTween, which returns false.
        if (words.Accept("repeat"))
            ReadLoops(words);
        else if (words.Accept("wait"))
            sequence.interval = words.TakeAmount();
        else if (words.Accept("facing"))
            turnsToMove = words.TakeOneOf("direction", ["forward"]) is not null;
        else if (start.Record is StateAnimatedObjectData && words.Accept("moving"))
            ReadAnimations(words);
        else
            return AcceptTween(words);
        return true;
    }

    /// <summary>The record of a thing that stands still from now on: a new motion, even one without a way to go, ends the old one.</summary>
    internal static StateObjectData ToStoppedRecord(Prop prop)
    {
        var record = prop.ToRecord();
        record.TweenSequenceInfo.TweenList.Add(new TweenInfo { type = TweenType.Move });
        record.moveWithFlip = false;
        return record;
    }

    /// <summary>Whether the direction repositions the prop before moving it.</summary>
    internal bool StartsElsewhere(Prop before) =>
        (before.At, before.Scale, before.Depth, before.Record.rotation) != (start.At, start.Scale, start.Depth, start.Record.rotation);

    /// <summary>The prop before its tweens.</summary>
    internal Prop Start()
    {
        var prop = start.Copy();
        // A fade in has to begin invisible, whatever the tint was. A fade out begins from the tint
        // as it is.
        if (fadesIn == true)
            prop.Tint = prop.Tint with { a = 0 };
        return prop;
    }

    /// <summary>The prop as later states show it.</summary>
    internal Prop End()
    {
        // A yoyo of 2 loops goes there and back, so the prop ends at its start; with 3 loops it
        // ends at the target. An endless yoyo has no last loop and counts as ending at the start.
        var endsWhereItBegan = sequence.loopType == LoopKind.Yoyo && (sequence.loops == Tween.Endless || sequence.loops % 2 == 0);
        var prop = endsWhereItBegan ? start.Copy() : Target();
        if (!endsWhereItBegan && tint is { } color)
            prop.Tint = color;
        // Keeps the red, green and blue and sets only the alpha, to 255 or 0. It can't undo the
        // colour set above, since AcceptTween refuses a colour and a fade together.
        if (!endsWhereItBegan && fadesIn is { } isIn)
            prop.Tint = prop.Tint with { a = isIn ? byte.MaxValue : byte.MinValue };
        return prop;
    }

    /// <summary>The record of the state in which the tweens play.</summary>
    internal StateObjectData ToRecord()
    {
        var target = Target();
        // The record holds the final position, scale and rotation but the colour from before the
        // tweens; the final colour travels separately in targetColor.
        target.Tint = Start().Tint;
        var record = target.ToRecord();
        record.TweenSequenceInfo = sequence;
        record.moveWithFlip = turnsToMove;
        record.movingAnimation = movingAnimation ?? "";
        record.afterMovingAnimation = finalAnimation;

        // A fade reads the alpha undivided, so 1 is opaque.
        var color = tint ?? new Color32(0, 0, 0, fadesIn == true ? (byte)1 : (byte)0);
        (record as StateSpriteObjectData)?.targetColor = color;
        (record as StateTextObjectData)?.targetColor = color;
        return record;
    }

    Prop Target()
    {
        var prop = start.Copy();
        changes.ForEach(change => change(prop));
        return prop;
    }

    bool AcceptTween(Words words)
    {
        // "then" must be consumed before the verb can be read. In "move 300 0 in 2, then fade out
        // in 1" the fade is appended after the move; without "then" it joins the move and plays
        // alongside it. The first tween is appended either way.
        var order = words.Accept("then") || IsEmpty ? TweenOrder.Append : TweenOrder.Join;
        if (AcceptTarget(words) is not { } type)
            return false;
        // AcceptTarget has already stored the colour or fade, so both being set means that this
        // clause added the second. They exclude each other because they share one targetColor.
        if (sequence.TweenList.Exists(other => other.type == type) || tint is not null && fadesIn is not null)
            throw new ScreenplayException("one direction can move, turn, grow, and either fade or colour a thing once each");

        // The word is optional, but the duration is not: "move 300 0 2" reads like "move 300 0 in
        // 2".
        words.Accept("in");
        var tween = new TweenInfo { type = type, order = order, duration = words.TakeAmount(), curveType = Ease.InOutSine };
        while (!words.IsEmpty)
            ReadPace(tween, words);
        sequence.TweenList.Add(tween);
        return true;
    }

    /// <summary>
    /// Returns null if no verb matches. Otherwise it consumes the verb and its target and stores
    /// the target as a side effect, leaving the duration to AcceptTween.
    /// </summary>
    TweenType? AcceptTarget(Words words)
    {
        if (words.Accept("move"))
            return Changing(TweenType.Move, words.TakePoint(), (prop, point) => prop.At = point);
        if (words.Accept("turn"))
            return Changing(TweenType.Rotate, words.TakeNumber(), (prop, degrees) => prop.Record.rotation = degrees);
        if (words.Accept("grow"))
            return Changing(TweenType.Scale, PropOptions.TakeScale(words), (prop, scale) => prop.Scale = scale);
        // Stores no change: the text to write is the one the prop already has.
        if (start.Record is StateTextObjectData && words.Accept("write"))
            return TweenType.Text;
        return start.CanBeTinted ? AcceptColorTarget(words) : null;
    }

    TweenType? AcceptColorTarget(Words words)
    {
        if (words.Accept("colour"))
        {
            tint = words.TakeColor();
            return TweenType.Color;
        }

        if (!words.Accept("fade"))
            return null;
        // Any other word throws, so false can only mean "out".
        fadesIn = words.TakeOneOf("way to fade", ["in", "out"]) == "in";
        return TweenType.Fade;
    }

    TweenType Changing<T>(TweenType type, T value, Action<Prop, T> set)
    {
        // The value was read from the words before this call; only setting it is put off, until
        // Target runs.
        changes.Add(prop => set(prop, value));
        return type;
    }

    static void ReadPace(TweenInfo tween, Words words)
    {
        // Reads one setting per call, and each branch consumes a word or throws, so the loop in
        // AcceptTween must end. The settings may come in any order, as in "OutSine after 1 times
        // 3".
        if (words.Accept<Ease>() is { } ease)
            tween.curveType = ease;
        else if (words.Accept<LoopKind>() is { } kind)
            tween.loopType = kind;
        else if (words.Accept("after"))
            tween.delay = words.TakeAmount();
        else if (words.Accept("times"))
            tween.loops = words.TakeCount();
        else if (words.Accept("rest"))
            tween.interval = words.TakeAmount();
        else
            throw words.Expected("an ease such as OutSine, 'after', 'times', 'yoyo', 'incremental' or 'rest'");
    }

    void ReadLoops(Words words)
    {
        // "repeat 4 yoyo" gives 4 loops of that kind; without a kind, each loop starts afresh.
        sequence.loops = words.Accept("forever") ? Tween.Endless : words.TakeCount();
        sequence.loopType = words.Accept<LoopKind>() ?? LoopKind.Restart;
    }

    /// <summary>Reads "run idle": what a puppet plays on its way, and on arrival.</summary>
    void ReadAnimations(Words words)
    {
        // Accept comes here only for a puppet, whose declared name is the key to its animations.
        // With one word, as in "moving run", the animation on arrival stays null.
        var animations = assets.Puppets[start.Declaration.Name!];
        movingAnimation = words.TakeOneOf("animation", animations);
        finalAnimation = words.IsEmpty ? null : words.TakeOneOf("animation", animations);
    }
}
