/*
 * Turns one story action into what the phone shows. SetData installs two callbacks: the one before
 * the show picks the visible modules, starts the blur and may put up the launch screen, and the
 * one after it carries out the action, such as adding a message or taking a photo. The finish
 * callback is left to just one of these stages. Once the launch screen has been passed, later
 * messages and calls skip it until SetHideData or ResetCallbacks clears the flag.
 */
using Engine;
using Engine.Drawing;
using Engine.Tweens;
using Quenlith;

namespace Modules.Story;

/// <summary>
/// A phone within the story: a messenger, a camera and a launch screen for what comes in. It acts in the callbacks around its own
/// showing and hiding, which <see cref="SetData"/> and <see cref="SetHideData"/> install.
/// </summary>
public class Phone : UiControl
{
    public CameraModule cameraModule = null!;
    public MessageModule messageModule = null!;
    public LaunchScreenModule launchScreenModule = null!;
    public Image statusBarImage = null!;
    public PhoneBackgroundTween backgroundTween = null!;

    /// <summary>Whether the launch screen has been passed since the phone came up.</summary>
    bool isLaunchScreenShow;

    public PhoneAnswerPanel AnswerPanel => messageModule.AnswerPanel;

    public CameraModule CameraModule => cameraModule;

    public MessageModule MessageModule => messageModule;

    public LaunchScreenModule LaunchScreenModule => launchScreenModule;

    public override void Initialize(object? settings, UiControlCallbacksInfo uiControlCallbacksInfo)
    {
        base.Initialize(settings, uiControlCallbacksInfo);
        backgroundTween.Initialize();
    }

    /// <summary>Sets what the next show does. The callback runs once, when the story can continue.</summary>
    public void SetData(PhoneActionInfo info, Action? finish)
    {
        // Both lambdas share this variable, so the callback before the show has to run first. For
        // an announced message it becomes true and Run gets null; otherwise finish would be called
        // by the launch screen and again by Run.
        var waitsForReader = false;
        uiControlCallbacksInfo.beforeShowCallback = _ => waitsForReader = Prepare(info, finish);
        uiControlCallbacksInfo.afterShowCallback = _ => Run(info, waitsForReader ? null : finish);
    }

    public void SetHideData(Action? finish)
    {
        uiControlCallbacksInfo.beforeHideCallback = _ => backgroundTween.HideSequence();
        uiControlCallbacksInfo.afterHideCallback = _ => finish?.Invoke();
        // Cleared as soon as hiding is set up, not when it ends, so the next message or call is
        // announced again.
        isLaunchScreenShow = false;
    }

    public void ResetCallbacks()
    {
        uiControlCallbacksInfo = default;
        isLaunchScreenShow = false;
    }

    /// <summary>Returns true if the launch screen has taken the callback and waits for the reader.</summary>
    bool Prepare(PhoneActionInfo info, Action? finish)
    {
        if (info.PhoneData.isClear)
            messageModule.ClearMessage();

        var action = info.PhoneData.phoneActionType;
        // The "or" belongs to the pattern, so the flag governs both kinds: while it is false a
        // Messanger or a Call is announced, and once it is true neither is.
        var isAnnounced = !isLaunchScreenShow && action is PhoneActionType.Messanger or PhoneActionType.Call;
        // Has to precede Announce: for a message it switches the launch screen off and turns the
        // status bar black, and Announce then reverses both.
        ShowModulesOf(info.PhoneData);
        if (isAnnounced)
            Announce(info, finish);
        backgroundTween.ShowSequence();
        return isAnnounced;
    }

    void ShowModulesOf(PhoneData data)
    {
        var action = data.phoneActionType;
        // With None the modules and the status bar stay as the previous show left them.
        if (action == PhoneActionType.None)
            return;

        var showsCamera = action is PhoneActionType.MessageSelfie or PhoneActionType.CameraFoto;
        cameraModule.SetVisible(showsCamera);
        messageModule.SetVisible(action != PhoneActionType.Call);
        // A call leaves the launch screen as it is, so one that has already been taken stays in
        // view.
        if (action != PhoneActionType.Call)
            launchScreenModule.Owner.SetActive(false);
        // MessageFoto hides the camera module but still needs its data, because Run takes a photo
        // with it.
        if (showsCamera || action == PhoneActionType.MessageFoto)
            cameraModule.SetData(data.cameraData);
        if (action != PhoneActionType.MessageFoto)
            statusBarImage.Color = action == PhoneActionType.Messanger ? Color.Black : Color.White;
    }

    /// <summary>A call stays on the screen when it is taken; a message opens the conversation.</summary>
    void Announce(PhoneActionInfo info, Action? finish)
    {
        launchScreenModule.Owner.SetActive(true);
        statusBarImage.Color = Color.White;
        launchScreenModule.Show(info, () =>
        {
            // Set before finish runs, so that a show started from there already counts the launch
            // screen as passed.
            isLaunchScreenShow = true;
            if (info.PhoneData.phoneActionType == PhoneActionType.Messanger)
            {
                launchScreenModule.Owner.SetActive(false);
                statusBarImage.Color = Color.Black;
            }

            finish?.Invoke();
        });
    }

    void Run(PhoneActionInfo info, Action? finish)
    {
        switch (info.PhoneData.phoneActionType)
        {
            case PhoneActionType.Messanger:
                // The story goes on without waiting for the conversation to open; the message is
                // added only after that.
                finish?.Invoke();
                messageModule.ShowMessageView(info.CharacterName)
                    .WhenDone(() => messageModule.AddMessage(new MessageInfo(info.CharacterName, PhoneMessageType.TextMessageItem, info.Message)));
                break;
            case PhoneActionType.MessageSelfie:
                cameraModule.Transform.LocalPosition = cameraModule.Transform.LocalPosition with { Y = 0 };
                SendPhoto(info.CharacterName, finish);
                break;
            case PhoneActionType.MessageFoto:
                SendPhoto(info.CharacterName, finish);
                break;
            case PhoneActionType.CameraFoto:
                cameraModule.MakePhoto(photo => Discard(photo, finish), withDynamic: true);
                break;
            default:
                finish?.Invoke();
                break;
        }
    }

    /// <summary>
    /// The texture goes into the message, whose item destroys it when the photo is replaced or the
    /// item itself is destroyed.
    /// </summary>
    void SendPhoto(string sender, Action? finish) => cameraModule.MakePhoto(photo =>
    {
        messageModule.AddMessage(new MessageInfo(sender, PhoneMessageType.PhotoMessageItem, photo));
        finish?.Invoke();
    }, withDynamic: true);

    /// <summary>
    /// No message takes over this photo, so it is destroyed here, once finish has returned.
    /// </summary>
    static void Discard(Texture photo, Action? finish)
    {
        finish?.Invoke();
        photo.Destroy();
    }
}
