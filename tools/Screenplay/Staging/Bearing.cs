namespace Screenplay;

/// <summary>How a person departs from standing upright on the floor: on a stair, far away, or in a picture.</summary>
sealed record Bearing(float Raised = 0, float Scale = 1, float Tilt = 0, bool IsBlurred = false);
