namespace Qel.Vo;

/// <summary>One step of a bounce: how large the thing becomes, and in how many seconds.</summary>
public sealed record BounceTransition(Vector2 Scale, float Duration);
