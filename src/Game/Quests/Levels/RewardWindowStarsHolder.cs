namespace Qel.Vo;

/// <summary>One to three stars over a won level.</summary>
public sealed partial class RewardWindowStarsHolder : Component
{
    public void ShowStars(int count) { }
}
