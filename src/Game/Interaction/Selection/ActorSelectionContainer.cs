namespace Qel.Vo;

/// <summary>The frame of one actor.</summary>
public sealed partial class ActorSelectionContainer : Component
{
    public void SetVisualState(SelectionVisualState visualState) { }

    /// <summary>An arrow that says what a bird would do here.</summary>
    public void SetPossibleCollect(string label) { }

    public void StartTargetFollow() { }
}
