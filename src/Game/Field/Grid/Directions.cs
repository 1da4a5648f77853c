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

    public static readonly Cell Top = new(0, 1), Right = new(1, 0), Left = new(-1, 0), Bot = new(0, -1);
    public static readonly Cell TopRight = Top + Right, TopLeft = Top + Left, BotRight = Bot + Right, BotLeft = Bot + Left;

    public static readonly Cell[] Directions4 = [Top, Right, Left, Bot];
    public static readonly Direction[] Directions4Enum = [Direction.Top, Direction.Right, Direction.Left, Direction.Bot];

    /// <summary>The eight neighbours, clockwise from the top left. The index is the number of the bit in Direction.</summary>
    public static readonly Cell[] Directions8 = [TopLeft, Top, TopRight, Right, BotRight, Bot, BotLeft, Left];

    /// <summary>The direction of an offset to one of the eight neighbours.</summary>
    public static Direction VectorToDirection(Cell offset) =>
        Array.IndexOf(Directions8, offset) is >= 0 and var bit ? (Direction)(1 << bit) : throw new KeyNotFoundException($"{offset} is no neighbour");

    /// <summary>The offset for a direction with a single bit.</summary>
    public static Cell DirectionToVector(Direction direction) =>
        BitOperations.IsPow2((int)direction) && BitOperations.Log2((uint)direction) is < 8 and var bit ? Directions8[bit] : throw new KeyNotFoundException($"{direction} is not one direction");
}
