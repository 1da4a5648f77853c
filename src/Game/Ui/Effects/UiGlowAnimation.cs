namespace Qel.Vo.UI;

/// <summary>A glint runs over its card now and then.</summary>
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
