using Engine.Drawing;
using Engine.Touch;

namespace Engine.Interface;

/// <summary>A switch: each click turns it on or off. In a group only one is on at a time.</summary>
public sealed class Toggle : Control
{
    /// <summary>What its image shows while it is on; null leaves the image alone.</summary>
    public Sprite? onSprite;
    public Sprite? offSprite;

    /// <summary>The check mark, shown only while it is on.</summary>
    public Graphic? mark;

    [Stored] ToggleGroup? group;

    /// <summary>Raised with the new state, whether the player or code changed it.</summary>
    public event Action<bool>? Changed;

    [field: Stored]
    public bool IsOn
    {
        get;
        set
        {
            if (field == value)
                return;

            field = value;
            Show();
            if (value)
                group?.SwitchOffOthers(this);
            Listeners.Call(Changed, this, listener => listener(value));
        }
    }

    public ToggleGroup? Group
    {
        get => group;
        set
        {
            group?.Remove(this);
            group = value;
            group?.Add(this);
        }
    }

    protected override void OnCreated()
    {
        group?.Add(this);
        Show();
    }

    protected override void OnDestroyed() => group?.Remove(this);

    protected override void OnClicked(Contact contact)
    {
        if (!IsOn || group is null || group.allowsNone)
            IsOn = !IsOn;
    }

    void Show()
    {
        if (onSprite is not null && Face is Image image)
            image.Sprite = IsOn ? onSprite : offSprite;
        if (mark is not null)
            mark.Enabled = IsOn;
    }
}
