namespace Qel.Vo;

/// <summary>The side of the target where the arrow stands. The value is the arrow's angle.</summary>
public enum TutorialPointerDir
{
    Up = 0,
    Left = 90,
    Down = 180,
    Right = 270,
}
