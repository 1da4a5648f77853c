namespace Qel.Vo;

public enum SpawnCause
{
    Undefined,
    Merge,
    Chain,
    Tap,
}
