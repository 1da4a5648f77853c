namespace Qel.Utils;

public delegate void BoolChangedEvent(bool value);
