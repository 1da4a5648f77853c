namespace Qel.Vo.UI;

/// <summary>Lets a text grow and shrink repeatedly, except while the game time is paused.</summary>
public sealed class TextUpscaleAnim : Component
{
    internal float _multiplier = 1.1f, _animTime = .5f;

    protected override void OnStarted() => Object.ScaleTo(Object.Scale * _multiplier, _animTime).Swing();
}
