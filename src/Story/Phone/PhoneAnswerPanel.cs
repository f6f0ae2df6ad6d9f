namespace Modules.Story;

/// <summary>Replaces the screen's answer panel while the phone is shown; the phone offers no answers.</summary>
public class PhoneAnswerPanel : AnswerPanel
{
    public bool CanActivatePhone { get; set; }

    public override void SetData(StateData data, AnswerResult actionResult) { }

    public override void Hide() => Hide(immediately: false, delay: 0);
}
