namespace Qel.Vo;

public static class Directions
{
    [Flags]
    public enum Direction
    {
        Undefined = 0,
        TopLeft = 1,
        Top = 2,
        TopRight = 4,
        Right = 8,
        BotRight = 16,
        Bot = 32,
        BotLeft = 64,
        Left = 128,
    }

    /// <summary>Clockwise from the top left, in the order of the bits.</summary>
    public static readonly Cell[] Directions8 = [new(-1, 1), new(0, 1), new(1, 1), new(1, 0), new(1, -1), new(0, -1), new(-1, -1), new(-1, 0)];

    public static Direction VectorToDirection(Cell offset) => (Direction)(1 << Array.IndexOf(Directions8, offset));
}
