namespace Modules.Story;

public enum TransitionDirection
{
    Forward = 1,
    Backrward = -1,
}
