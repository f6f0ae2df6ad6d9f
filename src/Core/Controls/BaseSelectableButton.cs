using Engine;
using Engine.Drawing;
using Engine.Interface;
using Engine.Text;

namespace Quenlith;

/// <summary>A button whose selector image shows by its colour whether it is selected.</summary>
public class BaseSelectableButton : Component
{
    public Color selectedColor = Color.Red;
    public Color unselectedColor = new(0, 1, 1);
    public Image selector = null!;
    public Button button = null!;
    public Label text = null!;

    public virtual void SetSelected(bool value) => selector.Color = value ? selectedColor : unselectedColor;

    public virtual void Select() => SetSelected(true);

    protected override void OnCreated() => button.Clicked += Select;
}
