namespace Qel.Vo.UI;

/// <summary>Shows how a thing is made that a trip wants.</summary>
public sealed class IngameActivityTradeItemInfo : WindowBubble
{
    const float Step = 124, Margins = 44, Height = 100;
    const int InView = 5;

    readonly QuestLibrarySteps _steps;

    internal IngameActivityTradeItemInfo() : this(new()) { }

    IngameActivityTradeItemInfo(QuestLibrarySteps steps) : base(null, [steps.Object.Height(Height)]) => _steps = steps;

    /// <summary>Next to the thing in the window; the bubble is as wide as the way is long.</summary>
    internal void Explain(SceneObject thing, Enum type)
    {
        _steps.Show(type, onClick: null);
        this.Width(Math.Min(_steps.Items.Count(), InView) * Step + Margins);
        _steps.List.SnapTo(_steps.Items.First(item => item.IsTarget));
        ShowAt(thing);
    }
}
