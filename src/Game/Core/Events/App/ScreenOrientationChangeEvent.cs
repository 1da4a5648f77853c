namespace Qel.Utils;

public sealed class ScreenOrientationChangeEvent : EventBase;
