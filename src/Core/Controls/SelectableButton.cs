namespace Quenlith;

/// <summary>A selectable button that stands for a value. Not used by the game.</summary>
public class SelectableButton<T> : BaseSelectableButton
{
    /// <summary>Raised with <see cref="Value"/> when the button is clicked or <see cref="Select"/> is called.</summary>
    public event Action<T?>? Selected;

    public T? Value { get; set; }

    public override void Select()
    {
        base.Select();
        Selected?.Invoke(Value);
    }
}
