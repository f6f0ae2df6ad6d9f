namespace Engine.Touch;

/// <summary>A component that shows when the mouse, or the finger that presses it, is over it.</summary>
public interface IHoverReceiver
{
    void OnHover(bool isOver);
}
