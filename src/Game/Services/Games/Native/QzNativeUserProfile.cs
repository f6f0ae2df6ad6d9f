namespace Quenlith.Services;

/// <summary>A player as the games service reports them. The field names are the keys of its JSON.</summary>
public sealed class QzNativeUserProfile
{
    public string id = "";
    public string name = "";
    public string displayName = "";
    public string title = "";
    public string iconImageUri = "";
    public string hiResImageUri = "";

    public override string ToString() =>
        $"[QzNativeUserProfile] id = {id}, name = {name}, displayName = {displayName}, title = {title}, "
        + $"iconImageUrl = {iconImageUri}, hiResImageUrl = {hiResImageUri}";
}
