namespace Qel.Vo;

public enum IngameActivityState
{
    Ready = 0,
    Lock = 1,
    Warning = 2,
    Announcement = 3,
}
