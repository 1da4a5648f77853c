namespace Qel.Vo;

/// <summary>A condition for asking the player to rate the game.</summary>
public interface IRateUsCondition
{
    bool IsReached();
}
