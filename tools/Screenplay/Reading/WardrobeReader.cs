/*
 * Builds the settings of a wardrobe in two phases. The constructor reads the slots, derives the
 * star range from their dearest sets and adds one pair of animations per star. AddExit is then
 * called once per exit, in rising order of price, and relies on the star count found by the
 * constructor. In the lists of animations and exits, index 0 stands for 1 star, index 1 for 2
 * stars and so on.
 */
using Modules.Story;

namespace Screenplay;

/// <summary>Reads the slots of a wardrobe, "+ Blouse/cream Skirt/teal | Dress/velvetGown 2", and its exits, "* from 2 stars".</summary>
sealed class WardrobeReader
{
    const string Confirm = "Wardrobe/Confirm";

    /// <summary>By rising price.</summary>
    static readonly string[] reactions = ["Wardrobe/Look", "Wardrobe/Like", "Wardrobe/Love"];

    readonly Role heroine;
    /// <summary>
    /// Below 0 until the first exit is accepted, since 0 is itself a valid price.
    /// </summary>
    int lastExitPrice = -1;

    internal WardrobeReader(StoryDraft draft, List<Block> slots)
    {
        // Must be set before the slots are read, because ReadGarment looks up her garments.
        heroine = draft.Heroine ?? throw new ScreenplayException("a wardrobe needs a heroine: put 'heroine NAME' at the top of the story");
        foreach (var slot in slots)
            draft.Read(slot, () =>
            {
                // A mistake throws before the slot is added, so the number of slots in the
                // settings then falls short of slots.Count.
                var data = ReadSlot(slot.Body);
                // Compared before this slot is added, or it would clash with itself. Intersect
                // yields distinct kinds, so a kind that several of its sets share is reported
                // once.
                foreach (var kind in KindsIn(data).Intersect(Settings.WardrobeSlotDatas.SelectMany(KindsIn)))
                    draft.Story.Report(slot.Line, $"another slot offers {kind} too, and she can wear only one of a kind; put them into one slot");
                Settings.WardrobeSlotDatas.Add(data);
            });

        // Adds up the dearest set of each slot: sets at 0 and 2 in one slot and at 1 in another
        // make 2 + 1. The integer division below drops any part of a star.
        var dearest = Settings.WardrobeSlotDatas.Sum(slot => slot.WardrobeSetDatas.Max(set => WardrobePrice.InHundredths(set.setPrice)));
        var cues = draft.Cues.Wardrobe;
        Settings.MinMaxPrice = new MinMax<int>(cues.FewestStars, dearest / WardrobePrice.HundredthsPerStar);
        // Checked only if every slot was read, since a missing one lowers the sum and would make
        // this message misleading.
        if (Stars < 1 && Settings.WardrobeSlotDatas.Count == slots.Count)
            draft.Story.Report(slots[0].Line, "the dearest outfit of a wardrobe must cost at least 1 star");
        else if (cues.FewestStars > Stars)
            draft.Story.Report(slots[0].Line, $"the star bar cannot start from {cues.FewestStars}: the dearest outfit costs {Stars}");

        // Makes at least one entry, even when the outfits cost nothing.
        for (var star = 1; star <= Math.Max(Stars, 1); star++)
            Settings.WardrobeAnimationDatas.Add(ReactionTo(star, cues));
    }

    internal WardrobeSettings Settings { get; } = new();

    int Stars => Settings.MinMaxPrice.maxValue;

    /// <summary>Assigns the exit to its price and all higher ones; a later exit overrides the higher ones.</summary>
    internal List<AnswerData> AddExit(Words words)
    {
        var price = words.Accept("from") ? words.TakeCount() : 0;
        words.AcceptOneOf(["star", "stars"]);
        words.End();
        // The first exit must start from 0, written or left out. Later ones must exceed both the
        // last price and 1, because index 0 serves 0 and 1 star alike: "from 1" after "from 0" is
        // refused.
        if (lastExitPrice < 0 ? price != 0 : price <= Math.Max(lastExitPrice, 1) || price > Stars)
            throw new ScreenplayException($"expected a first exit 'from 0 stars', which serves 1 star too, then rising ones from 2 to {Stars}");

        lastExitPrice = price;
        var exits = Settings.TransferDatas;
        // With 4 stars, the first exit fills indexes 0 to 3. "from 3 stars" then gives first = 2,
        // so indexes 2 and 3 are removed, filled anew and returned, while 0 and 1 keep the earlier
        // exit.
        var first = Math.Max(price - 1, 0);
        exits.RemoveRange(first, exits.Count - first);
        while (exits.Count < Math.Max(Stars, 1))
            exits.Add(new AnswerData());
        return exits[first..];
    }

    static IEnumerable<CharacterBodyPart> KindsIn(WardrobeSlotData slot) =>
        slot.WardrobeSetDatas.SelectMany(set => set.CharacterSkinParts).Select(garment => garment.bodyPart);

    WardrobeSlotData ReadSlot(string text)
    {
        var slot = new WardrobeSlotData();
        foreach (var words in text.Split('|').Select(set => new Words(set)))
        {
            // The set is not added yet, so the count is the index it will get. If several sets say
            // "default", the last one wins.
            if (words.Accept("default"))
                slot.defaultSetIndex = slot.WardrobeSetDatas.Count;
            slot.WardrobeSetDatas.Add(ReadSet(words));
        }

        return slot;
    }

    WardrobeSetData ReadSet(Words words)
    {
        var set = new WardrobeSetData();
        // Unless the set is "nothing", at least one garment is required, so an empty set between
        // two bars is a mistake. A number ends the garments and is the price: "Blouse/cream
        // Skirt/teal 2" is two garments for 2.
        if (!words.Accept("nothing"))
            do
                set.CharacterSkinParts.Add(ReadGarment(words));
            while (!words.IsEmpty && !words.HasNumber);

        set.setPrice = words.IsEmpty ? 0 : words.TakeAmount();
        words.End();
        return set;
    }

    CharacterSkinPart ReadGarment(Words words)
    {
        var name = words.Take("a garment");
        // The part before the slash must be the name of a CharacterBodyPart, in the same case:
        // "Dress/velvetGown" needs a member Dress. It also narrows the suggestions in the error to
        // garments of that kind.
        var kind = name.Split('/')[0];
        if (heroine.Garments.Contains(name) && Enum.TryParse<CharacterBodyPart>(kind, out var part))
            return new CharacterSkinPart(part, name);

        throw ScreenplayException.Unknown("garment", name, heroine.Garments.Where(known => known.StartsWith(kind + '/', StringComparison.Ordinal)));
    }

    WardrobeAnimationData ReactionTo(int star, WardrobeCues cues)
    {
        var idle = CharacterPoses.Idle("Happy", star == Stars ? "Hip" : Actor.AtEase, talks: false);
        // Only the top star gets the last reaction; the others stop at the one before it. With 5
        // stars, star 1 gets Look, 2 to 4 get Like and 5 gets Love; with a single star, it gets
        // Love at once.
        var usual = star == Stars ? reactions[^1] : reactions[Math.Min(star - 1, reactions.Length - 2)];
        return new WardrobeAnimationData
        {
            enterAnimationSet = PeopleStaging.Playing(AtStar(cues.Reactions, star) ?? usual, idle),
            exitAnimationSet = PeopleStaging.Playing(AtStar(cues.Confirmations, star) ?? Confirm, idle),
        };
    }

    /// <summary>The last animation of a list serves all further stars.</summary>
    static string? AtStar(List<string>? animations, int star) => animations?[Math.Min(star, animations.Count) - 1];
}
