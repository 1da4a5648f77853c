namespace Qel.Vo;

/// <summary>A moment at which a player may be asked how the game is liked.</summary>
public interface IRateUsCondition
{
    bool IsReached();
}
