namespace Qel.Vo;

/// <summary>Explains a quest with the merge chain of its object. A press on a step explains that object.</summary>
public sealed class QuestWindowStateLibrary : QuestWindowStateBase
{
    const float SecondsToRead = .6f, ScrollSeconds = .7f;

    readonly QuestLibrarySteps _steps = new();

    internal QuestWindowStateLibrary()
    {
        Build(Layers([_steps.Fill(16, 6, 16, 10)]));
        Bubble = new(_steps.List);
    }

    /// <summary>The bubble that explains a step. Placed above the whole window.</summary>
    internal ActorInfoPopupInWindow Bubble { get; }

    public override void Enable(QuestBase quest)
    {
        base.Enable(quest);
        Bubble.Configurate(true);
        _steps.Show(quest.GetTargetActor()!, (type, rect) => Bubble.Explain(rect, type));
        Bubble.AddItemRectTransforms(_steps.Items.Where(item => item.IsKnown).Select(item => item.Rect));
        _steps.List.Place = new(0, 1);
        Run(GoToTarget());
    }

    public override void Disable()
    {
        base.Disable();
        Bubble.Hide();
    }

    // Shows the start of the chain first, and then scrolls to the target.
    IEnumerator<Wait> GoToTarget()
    {
        yield return Wait.RealSeconds(SecondsToRead);
        if (_steps.Items.FirstOrDefault(item => item.IsTarget) is { } target && !_steps.List.IsInView(target)) yield return _steps.List.ScrollTo(target, ScrollSeconds);
    }
}
