namespace Qel.Vo;

/// <summary>How the thing that a goal is about comes into being. A press on a step explains it.</summary>
public sealed class QuestWindowStateLibrary : QuestWindowStateBase
{
    const float SecondsToRead = .6f, ScrollSeconds = .7f;

    readonly QuestLibrarySteps _steps = new();

    internal QuestWindowStateLibrary()
    {
        Build(Layers([_steps.Fill(16, 6, 16, 10)]));
        Bubble = new(_steps.List);
    }

    /// <summary>Stands over the whole window.</summary>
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

    // A long way begins on the left and goes on to what is wanted.
    IEnumerator<Wait> GoToTarget()
    {
        yield return Wait.RealSeconds(SecondsToRead);
        if (_steps.Items.FirstOrDefault(item => item.IsTarget) is { } target && !_steps.List.IsInView(target)) yield return _steps.List.ScrollTo(target, ScrollSeconds);
    }
}
