namespace Screenplay;

/// <summary>A person's height above the floor, scale, tilt and blur: for standing on a stair, far away or in a picture.</summary>
sealed record Bearing(float Raised = 0, float Scale = 1, float Tilt = 0, bool IsBlurred = false);
