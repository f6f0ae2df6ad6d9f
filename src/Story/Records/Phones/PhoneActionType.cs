namespace Modules.Story;

/// <summary>What the phone does in a state.</summary>
public enum PhoneActionType
{
    None = 0,
    Messanger = 1,
    MessageSelfie = 2,
    MessageFoto = 3,
    CameraFoto = 4,
    Call = 5,
}
