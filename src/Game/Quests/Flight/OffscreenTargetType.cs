namespace Qel.Vo.UI.RewardAnimation;

public enum OffscreenTargetType { Undefined, Camp, Trailer, Balloon }
