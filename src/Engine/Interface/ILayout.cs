namespace Engine.Interface;

/// <summary>Places the rectangles of its children.</summary>
public interface ILayout
{
    void Arrange();
}
