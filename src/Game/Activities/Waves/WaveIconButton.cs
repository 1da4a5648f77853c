using Qel.Vo.UI;

namespace Qel.Vo;

/// <summary>Counts down to the next wave. Shown once the first wave has come.</summary>
public sealed class WaveIconButton : Component
{
    internal readonly SceneObject _root;
    readonly Text _timerText = Label("", 18);
    IngameActivityWaveController? _ingameActivityWave;

    internal WaveIconButton()
    {
        var button = SmallPlate(Art.icon_wave);
        button.Click += () => UIManager.Instance.Show<WaveInformationWindow>();
        Build(new SceneObject(null, [_root = Layers([button.At(Top), _timerText.At(Bottom).Size(90, 26)]).Size(90, 94)]).Size(90, 94));
        _root.Active = false;
    }

    protected override void OnCreated() => this.On<TimeTickEvent>(_ => ShowTime());

    void ShowTime()
    {
        if (GameLevelManager.GetInGameActivity() != IngameActivityType.Atlantis || (_ingameActivityWave ??= Scene.First<IngameActivityWaveController>()) is not { WaveCount: > 0 } waves) return;
        _root.Active = true;
        if ((waves.CurrentWave is { WaveTime: > 0 } current ? current : waves.NextWave) is { } wave)
            _timerText.Content = TimeController.SecondsToHMSString((int)wave.WaveTime, TimeController.TimeFormat.DependsOnTimeClamped);
    }
}
