namespace Qel.Vo;

/// <summary>One step of a bounce: the scale to reach, and the seconds for it.</summary>
public sealed record BounceTransition(Vector2 Scale, float Duration);
