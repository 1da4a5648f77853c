namespace Qel.Vo;

public sealed class BounceAnimationData;
