namespace Stage.Bot;

/// <summary>The ways in which the bot can play.</summary>
enum SkillKind
{
    Greedy,
    Random,
    Patient,
}
