namespace Modules.Match3.LerpEase;

/// <summary>An easing equation: the value at time t of a change by c that starts at b and lasts d.</summary>
public delegate float EaseDelegate(float t, float b, float c, float d);
