namespace Qel.Vo.UI;

/// <summary>Lets a glint run over a card from time to time.</summary>
public sealed class UiGlowAnimation : Component, IFrame
{
    internal Vector2 _glowInterval = new(3, 6);
    float _curDelay = -1;

    public void UpdateDelay() => _curDelay = Chance.Between(_glowInterval.X, _glowInterval.Y);

    void IFrame.OnFrame()
    {
        _curDelay -= Clock.Delta;
        if (_curDelay > 0) return;
        UpdateDelay();
        Object.Find<CardGlow>()?.Play();
    }

    protected override void OnCreated() => UpdateDelay();
}
