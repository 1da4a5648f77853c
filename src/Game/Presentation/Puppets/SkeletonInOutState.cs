namespace Qel.Vo;

public enum SkeletonInOutState
{
    in_state,
    idle_state,
    out_state,
}
