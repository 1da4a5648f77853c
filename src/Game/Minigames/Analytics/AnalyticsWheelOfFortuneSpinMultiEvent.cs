namespace Qel.Vo.Minigame;

public sealed class AnalyticsWheelOfFortuneSpinMultiEvent(int cost) : WheelOfFortuneBaseEvent("spin_five", "cost", cost);
