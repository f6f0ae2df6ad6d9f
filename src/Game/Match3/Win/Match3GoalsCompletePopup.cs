namespace Quenlith.Match3;

/// <summary>The cheer that says that all goals are done. The win sequence gives it its time.</summary>
public class Match3GoalsCompletePopup : UiSkippingPopup;
