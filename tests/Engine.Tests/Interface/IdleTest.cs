/*
 * Lets a screen with a scrolling list, a bar and a collider run under a mouse at rest and demands
 * that a hundred further frames allocate nothing.
 */
using Engine.Interface;
using Engine.Tests.Touch;
using Engine.Touch;

namespace Engine.Tests.Interface;

public class IdleTest : TouchTest
{
    [Fact]
    public void AScreenUnderARestingMouseLeavesNothingToCollect()
    {
        var view = canvas.Owner.AddChild("view").Add<ScrollView>();
        view.content = view.Owner.AddChild("content").Add<RectTransform>();
        view.content.Add<Column>().FitsHeight = true;
        view.Owner.Add<ScrollBar>(bar => (bar.view, bar.knob) = (view, AddImage(view, "knob").RectTransform));
        for (var i = 0; i < 50; i++)
            AddButton(view.content, "button");
        new SceneObject("board").Add<BoxCollider>();
        Input.MoveTo(Point(0, 0));
        // Warms up first, so that start and first layout do not count.
        Step(100);

        Assert.Equal(0, Allocated(() => Step(100)));
    }
}
