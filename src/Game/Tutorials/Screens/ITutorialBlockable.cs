namespace Quenlith.Tutorial;

/// <summary>A screen or popup that is closed to touches, and dark if asked to, while a tutorial points at a part of it.</summary>
public interface ITutorialBlockable
{
    void BlockIn(bool isFadeNeeded, bool isBlockerNeeded);

    void BlockOut(bool isFadeNeeded, bool isBlockerNeeded);
}
