namespace Qel.Vo;

/// <summary>The stars above a won level, up to three.</summary>
public sealed class RewardWindowStarsHolder : Component
{
    internal float _animTime = .8f;
    readonly WinScreenStar _leftStar = new(92, 10), _midStar = new(120, 0), _rightStar = new(92, -10);

    internal RewardWindowStarsHolder() => Build(Layers([_leftStar.At(Bottom, -140, 0), _rightStar.At(Bottom, 140, 0), _midStar.At(Top)]).Size(400, 128));

    public void ShowStars(int count)
    {
        foreach (var star in (WinScreenStar[])[_leftStar, _midStar, _rightStar]) star.Clear();
        WinScreenStar[] earned = count switch { <= 0 => [], 1 => [_midStar], 2 => [_leftStar, _midStar], _ => [_leftStar, _midStar, _rightStar] };
        foreach (var (i, star) in earned.Index()) star.Activate(_animTime, i);
    }
}
