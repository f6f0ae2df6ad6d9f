using Engine.Interface;

namespace Quenlith;

/// <summary>A drop-down whose options can be sorted, and filtered by an input field.</summary>
public class CustomDropdown : DropDown
{
    public bool canSortDropdown;
    public InputField? inputField;

    List<string> allOptions = [];
    bool canSendEvent = true;

    /// <summary>Raised with the typed text.</summary>
    public event Action<string>? OnEndEdit;

    /// <summary>Raised with the index among the shown options, except by <see cref="InitializeValue"/>.</summary>
    public event Action<int>? OnValueChanged;

    /// <summary>Replaces the options. A drop-down that can sort sorts the given list itself.</summary>
    public void AddSortedOptions(List<string> dropdownOptions, Comparison<string>? comparison = null)
    {
        if (canSortDropdown)
            dropdownOptions.Sort(comparison ?? Comparer<string>.Default.Compare);
        allOptions = [.. dropdownOptions];
        SetOptions(allOptions);
    }

    public void InitializeValue(int initializedValue)
    {
        canSendEvent = false;
        Value = initializedValue;
        canSendEvent = true;
    }

    /// <summary>Offers only the options that contain the text, and hides the caption until the editing ends.</summary>
    public void Filter(string value)
    {
        caption?.Enabled = false;
        SetOptions(allOptions.Where(option => option.Contains(value, StringComparison.Ordinal)));
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        inputField?.Changed += Filter;
        inputField?.Ended += EndEdit;
        Changed += RaiseValueChanged;
    }

    void RaiseValueChanged(int index)
    {
        if (canSendEvent)
            OnValueChanged?.Invoke(index);
    }

    void EndEdit(string text)
    {
        OnEndEdit?.Invoke(text);
        inputField!.Text = "";
        SetOptions(allOptions);
        Value = allOptions.IndexOf(text);
        caption?.Enabled = true;
    }
}
