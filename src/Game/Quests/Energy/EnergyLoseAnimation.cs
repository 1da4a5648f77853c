namespace Qel.Vo;

/// <summary>Shows the paid energy as a number that rises and fades.</summary>
public sealed partial class EnergyLoseAnimation : Component
{
    const float RiseSeconds = .8f, FadeSeconds = .4f, Height = 150;

    bool _isPlaying;

    /// <summary>Plays only once, since the scene changes afterwards.</summary>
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
