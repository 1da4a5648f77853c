namespace Qel.Vo;

/// <summary>Energy that was paid rises and is gone.</summary>
public sealed partial class EnergyLoseAnimation : Component
{
    const float RiseSeconds = .8f, FadeSeconds = .4f, Height = 150;

    bool _isPlaying;

    /// <summary>Once: the place changes behind it.</summary>
    public void Play(int cost)
    {
        if (_isPlaying) return;
        _isPlaying = true;
        if (cost == 0) return;
        _countText.Content = $"-{cost}";
        Object.Active = true;
        Object.MoveTo(Object.Position + new Vector3(0, Height, 0), RiseSeconds).Unscaled();
        _root.FadeTo(0, FadeSeconds).Delay(RiseSeconds - FadeSeconds).Unscaled();
    }
}
