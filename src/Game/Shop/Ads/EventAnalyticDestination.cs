namespace Qel.Vo;

public enum EventAnalyticDestination { Nothing, Everywhere, Firebase, AdjustByToken, Adjust }
