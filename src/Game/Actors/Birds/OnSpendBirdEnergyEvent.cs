namespace Qel.Vo;

public sealed class OnSpendBirdEnergyEvent : EventBase;
