namespace Qel.Vo;

/// <summary>Shows the frame rate to developers, measured over half a second.</summary>
public sealed class FpsCounter : Component, IFrame
{
    const float Seconds = .5f;

    readonly Text _rate = Label("60", 16);
    float _passed;
    int _frames;

    internal FpsCounter() => Build(Layers([_rate.Fill()]).Size(60, 24));

    void IFrame.OnFrame()
    {
        (_passed, _frames) = (_passed + Clock.RealDelta, _frames + 1);
        if (_passed < Seconds) return;
        _rate.Content = $"{_frames / _passed:0}";
        (_passed, _frames) = (0, 0);
    }
}
