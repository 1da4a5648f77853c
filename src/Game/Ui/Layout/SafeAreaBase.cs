namespace Qel.Utils;

/// <summary>Keeps a part at the edge of the screen clear of notches and rounded corners.</summary>
public abstract class SafeAreaBase(ScreenHelper.AnchoredSide side) : Component
{
    readonly ScreenHelper.AnchoredSide _anchoredSide = side;

    public ScreenHelper.AnchoredSide AnchoredSide => _anchoredSide;
    public bool IsInited { get; private set; }

    public virtual void Init() => IsInited = true;

    /// <summary>Always starts from the position in the template, so that repeated calls do not add up.</summary>
    public abstract void UpdateOffsets();

    protected override void OnEnabled()
    {
        this.On<ScreenOrientationChangeEvent>(_ => UpdateOffsets());
        UpdateOffsets();
    }

    protected override void OnDisabled() => EventObserversDisposer.ClearEventObservers(this);
}
