using Engine.Drawing;

namespace Engine.Platform;

/// <summary>How an achievement is presented.</summary>
public interface IAchievementDescription
{
    string id { get; set; }

    string title { get; }

    Texture? image { get; }

    string achievedDescription { get; }

    string unachievedDescription { get; }

    bool hidden { get; }

    int points { get; }
}
