using Engine;
using Engine.Drawing;
using Engine.Tweens;
using Modules.Logging;

namespace Quenlith;

/// <summary>The tweens and controls that a control is made of, and what they tell about it.</summary>
public partial class UiControl
{
    [Stored] List<TweenData> showTweensData = [];
    [Stored] List<TweenData> hideTweensData = [];
    [Stored] List<ControlData> controlsData = [];

    /// <summary>A tween that a control shows or hides with.</summary>
    public class TweenData
    {
        public TweenComponent? tween;
    }

    /// <summary>A control that comes and goes with another.</summary>
    public class ControlData
    {
        public UiControl? control;
    }

    public List<TweenData> ShowTweensData => showTweensData;

    public List<TweenData> HideTweensData => hideTweensData;

    public List<ControlData> ControlsData => controlsData;

    /// <summary>No show is under way, here or in a child. True also for what was never shown.</summary>
    public virtual bool IsShown =>
        !showTweensData.Exists(static entry => entry?.tween?.Tween is { IsPlaying: true }) && Children.All(child => child.IsShown);

    /// <summary>No hide is under way, here or in a child.</summary>
    public virtual bool IsHidden =>
        !hideTweensData.Exists(static entry => entry?.tween?.Tween is { IsPlaying: true, IsComplete: false }) && Children.All(child => child.IsHidden);

    public virtual bool IsAnimating => !IsEmptyShowAnims && !IsShown || !IsEmptyHideAnims && !IsHidden;

    /// <summary>Neither it nor a child has anything to show with.</summary>
    public bool IsEmptyShowAnims => showTweensData.Count == 0 && Children.All(child => child.IsEmptyShowAnims);

    /// <summary>Neither it nor a child has anything to hide with.</summary>
    public bool IsEmptyHideAnims => hideTweensData.Count == 0 && Children.All(child => child.IsEmptyHideAnims);

    /// <summary>Seconds until the last tween, here or in a child, has ended.</summary>
    public virtual float ShowDuration =>
        Children.Select(child => child.ShowDuration).Append(LengthOf(showTweensData)).Max();

    public virtual float HideDuration =>
        Children.Select(child => child.HideDuration).Append(LengthOf(hideTweensData)).Max();

    IEnumerable<UiControl> Children => Present(controlsData).Select(child => child.control).Where(control => control.IsAlive())!;

    /// <summary>Has a camera draw the control, in a layer and at a place in its order.</summary>
    public void SetUiCamera(Camera guiCamera, string sortingLayer, int sortingOrder)
    {
        var canvas = Get<Canvas>();
        canvas.Camera = guiCamera;
        canvas.SortingLayerName = sortingLayer;
        canvas.SortingOrder = sortingOrder;
    }

    public void ActivateControl() => SetActive(true);

    public void DeactivateControl() => SetActive(false);

    /// <summary>Adds those whose tween isn't listed yet.</summary>
    public void AddShowTweens(IEnumerable<TweenData?> tweens) => Add(showTweensData, tweens);

    /// <summary>Adds those whose tween isn't listed yet.</summary>
    public void AddHideTweens(IEnumerable<TweenData?> tweens) => Add(hideTweensData, tweens);

    /// <summary>Has a control come and go with this one, unless it does already.</summary>
    public void AddControl(UiControl? control)
    {
        if (control.IsAlive() && !controlsData.Exists(child => child?.control == control))
            controlsData.Add(new ControlData { control = control });
    }

    public virtual void ShowTweenData(bool immediately, float delay)
    {
        foreach (var entry in Present(showTweensData))
            Play(entry.tween, immediately, delay);
    }

    public virtual void HideTweenData(bool immediately, float delay)
    {
        foreach (var entry in Present(hideTweensData))
            if (entry.tween.IsAlive())
                Play(entry.tween, immediately, delay);
            else
                CustomDebug.LogError($"{Owner.Name}: Tween on UiDialogueControl component not set!", this);
    }

    void Play(TweenComponent? component, bool immediately, float delay)
    {
        if (component?.Tween is not { } tween)
            return;

        tween.Id = this;
        if (immediately)
        {
            tween.Complete();
            return;
        }

        tween.Rewind();
        tween.Delay = component.Delay + delay;
        tween.Play();
    }

    void SetActive(bool isActive)
    {
        Owner.SetActive(isActive);
        foreach (var entry in Present(showTweensData.Concat(hideTweensData)))
            if (entry.tween.IsAlive())
                entry.tween.Owner.SetActive(isActive);
        foreach (var child in Children)
            child.SetActive(isActive);
    }

    static float LengthOf(List<TweenData> entries) =>
        Present(entries).Select(entry => entry.tween.IsAlive() ? entry.tween.Delay + entry.tween.Duration : 0).Append(0).Max();

    static void Add(List<TweenData> entries, IEnumerable<TweenData?> added)
    {
        foreach (var entry in added)
            if (entry is not null && !entries.Exists(known => known?.tween == entry.tween))
                entries.Add(entry);
    }

    /// <summary>The lists are open to everybody, and a null entry in one is skipped.</summary>
    static IEnumerable<T> Present<T>(IEnumerable<T?> entries) where T : class => entries.OfType<T>();
}
