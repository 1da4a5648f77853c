namespace Qel.Vo.Minigame;

public sealed class AnalyticsWheelOfFortuneSpinOnceEvent(int cost) : WheelOfFortuneBaseEvent("spin_one", "cost", cost);
