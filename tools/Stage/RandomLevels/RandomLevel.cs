namespace Stage.RandomLevels;

/// <summary>A level made from a seed. An even seed gives a sane one; an odd seed adds mistakes.</summary>
sealed record RandomLevel(int Seed, bool IsSane, List<string> Ingredients, string Text)
{
    /// <summary>The objects library is not needed to make one, only to read it.</summary>
    internal static RandomLevel Make(int seed)
    {
        var draft = new LevelDraft(seed);
        AddRules(draft);
        AddLayout(draft);
        AddMechanics(draft);
        var isSane = seed % 2 == 0;
        if (!isSane)
            AddMistakes(draft);
        return new RandomLevel(seed, isSane, draft.Ingredients, draft.ToString());
    }

    static void AddRules(LevelDraft draft)
    {
        draft.Colors = [.. draft.Shuffled(LevelDraft.AllColors).Take(draft.Number(LevelDraft.MinColors, 6))];
        draft.ColorWeights = string.Join(' ', draft.Colors);
        draft.Add($"moves {draft.Number(6, 16)}");
    }

    static void AddLayout(LevelDraft draft)
    {
        var (name, lay) = draft.OneIn(4) ? Layouts.All[0] : draft.Pick(Layouts.All);
        draft.Ingredients.Add(name);
        lay(draft, draft.Number(6, 9), draft.Number(6, 9));
    }

    static void AddMechanics(LevelDraft draft)
    {
        var holesFirst = draft.Shuffled(Mechanics.All).Take(draft.Number(3, 8)).OrderBy(mechanic => mechanic != Mechanics.All[0]);
        foreach (var (name, add) in holesFirst)
            if (!draft.IsCrowded && add(draft))
                draft.Ingredients.Add(name);
        if (draft.Goals == 0 || draft.OneIn(4))
            draft.AddGoal($"{draft.Number(5, 30)} {draft.AnyColor()}");
    }

    static void AddMistakes(LevelDraft draft)
    {
        foreach (var (name, make) in draft.Shuffled(Mistakes.All).Take(draft.Number(1, 2)))
        {
            draft.Ingredients.Add(name);
            make(draft);
        }
    }
}
