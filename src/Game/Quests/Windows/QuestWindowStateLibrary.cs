namespace Qel.Vo;

/// <summary>How the thing that a goal is about comes into being. A press on a step explains it.</summary>
public sealed class QuestWindowStateLibrary : QuestWindowStateBase
{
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
    }

    public override void Disable()
    {
        base.Disable();
        Bubble.Hide();
    }
}
