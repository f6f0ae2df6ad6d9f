using System.Numerics;
using Engine.Drawing;
using Engine.Text;
using Engine.Touch;

namespace Engine.Interface;

/// <summary>
/// The open list of a drop-down, drawn in front of everything else. A touch outside closes it. It shrinks to fit its options.
/// </summary>
[Requires(typeof(Canvas), typeof(TouchRaycaster))]
public sealed class DropDownList : Component
{
    const int FrontOrder = 30_000;

    public ScrollView? view;

    /// <summary>The inactive template of an option: a toggle with a child label.</summary>
    public Toggle? line;

    readonly List<SceneObject> shown = [];
    float fullHeight;

    /// <summary>Opens the list, or refills it while open. A click calls <paramref name="choose"/> with the option's index.</summary>
    public void Show(IReadOnlyList<string> options, int chosen, Action<int> choose)
    {
        Clear();
        Owner.SetActive(true);
        var canvas = Get<Canvas>();
        canvas.HasOwnOrder = true;
        canvas.SortingLayerName = "UI";
        canvas.SortingOrder = FrontOrder;
        AddCover();
        for (var i = 0; i < options.Count; i++)
        {
            var index = i;
            AddLine(options[i], i == chosen, () => choose(index));
        }

        FitHeight();
        if (view is not null)
            view.NormalizedPosition = new Vector2(0, options.Count > 1 ? 1 - (float)chosen / (options.Count - 1) : 1);
    }

    public void Close()
    {
        Clear();
        Owner.SetActive(false);
    }

    void Clear()
    {
        foreach (var item in shown)
            item.Destroy();
        shown.Clear();
    }

    /// <summary>Adds the blocker that catches touches outside the list.</summary>
    void AddCover()
    {
        var cover = Owner.AddChild("cover");
        cover.Transform.SiblingIndex = 0;
        cover.Add<TouchArea>().RectTransform.Size = 2 * new Vector2(Screen.Width, Screen.Height);
        cover.Add<Button>(button => button.Style = null).Clicked += Close;
        shown.Add(cover);
    }

    void AddLine(string text, bool isChosen, Action choose)
    {
        if (line is null)
            return;

        var copy = line.Instantiate(line.Transform.Parent);
        copy.Owner.Name = text;
        copy.Owner.FindInChildren<Label>(withInactive: true)!.Text = text;
        copy.IsOn = isChosen;
        copy.Owner.SetActive(true);
        copy.Changed += _ =>
        {
            Close();
            choose();
        };
        shown.Add(copy.Owner);
    }

    void FitHeight()
    {
        if (view?.content is null)
            return;

        var rect = Get<RectTransform>();
        if (fullHeight == 0)
            fullHeight = rect.Size.Y;
        var margin = rect.Size.Y - view.Get<RectTransform>().Size.Y;
        rect.Size = rect.Size with { Y = MathF.Min(fullHeight, view.content.Size.Y + margin) };
    }
}
