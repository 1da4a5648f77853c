namespace Qel.Vo;

/// <summary>The popup over a hatchery: a button while it is empty, otherwise the time until the bird hatches.</summary>
public sealed class IncubatorPopup : Component
{
    readonly SceneObject _button, _timerRoot;
    readonly Text _timerText;
    IncubatorActor? _incubator;

    internal IncubatorPopup()
    {
        SelectButton = LeafButton("[upgrade]").Size(124, 46);
        Build(Layers([
            _button = SelectButton,
            _timerRoot = Layers([Pill(), _timerText = Line("59m 59s").Fill(20, 0, 4, 2)]).At(Centre).Size(112, 40).Hidden(),
        ]).Size(124, 46));
    }

    internal Button SelectButton { get; }

    public void Init(IncubatorActor incubator) => _incubator = incubator;

    public void SetEmptyState()
    {
        EventObserversDisposer.ClearEventObservers(this);
        (_button.Active, _timerRoot.Active) = (true, false);
    }

    public void SetFilledState()
    {
        EventObserversDisposer.ClearEventObservers(this);
        this.On<TimeTickEvent>(_ => UpdateTime());
        (_button.Active, _timerRoot.Active) = (false, true);
        UpdateTime();
    }

    void UpdateTime() => _timerText.Content =
        TimeController.SecondsToHMSString(TimeController.TimestampLeft(_incubator!.IncubatorData.ReleaseBirdTimestamp), TimeController.TimeFormat.DependsOnTimeClamped);
}
