using Engine.Text;
using Engine.Touch;

namespace Engine.Interface;

/// <summary>Chooses one of several texts from a list that opens on a click, in front of everything else.</summary>
public class DropDown : Control
{
    /// <summary>Shows the chosen text.</summary>
    public Label? caption;

    /// <summary>The list: a child object that is inactive until it opens.</summary>
    public DropDownList? list;

    [Stored] List<string> options = [];
    [Stored] int value;

    /// <summary>Raised with the option's index, whether the player or code changed it.</summary>
    public event Action<int>? Changed;

    public IReadOnlyList<string> Options => options;

    /// <summary>The index of the selected option, clamped to the valid range.</summary>
    public int Value
    {
        get => value;
        set
        {
            var next = ClampIndex(value);
            if (next == this.value)
                return;

            this.value = next;
            ShowCaption();
            Listeners.Call(Changed, this, listener => listener(next));
        }
    }

    /// <summary>Replaces the options and keeps the selected index.</summary>
    public void SetOptions(IEnumerable<string> texts)
    {
        options = [.. texts];
        ShowCaption();
        if (list is { IsActive: true })
            Open();
    }

    protected override void OnCreated() => ShowCaption();

    protected override void OnClicked(Contact contact) => Open();

    void Open() => list?.Show(options, ClampIndex(value), index => Value = index);

    int ClampIndex(int index) => Math.Clamp(index, 0, Math.Max(0, options.Count - 1));

    void ShowCaption()
    {
        if (caption is not null)
            caption.Text = options.Count > 0 ? options[ClampIndex(value)] : "";
    }
}
