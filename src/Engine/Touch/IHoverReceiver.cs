namespace Engine.Touch;

/// <summary>A component that reacts to the mouse, or a pressing finger, being over it.</summary>
public interface IHoverReceiver
{
    void OnHover(bool isOver);
}
