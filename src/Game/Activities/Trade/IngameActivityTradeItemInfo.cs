namespace Qel.Vo.UI;

/// <summary>A bubble that shows the steps by which a wanted thing is made.</summary>
public sealed class IngameActivityTradeItemInfo : WindowBubble
{
    const float Step = 124, Margins = 44, Height = 100;
    const int InView = 5;

    readonly QuestLibrarySteps _steps;

    internal IngameActivityTradeItemInfo() : this(new()) { }

    IngameActivityTradeItemInfo(QuestLibrarySteps steps) : base(null, [steps.Object.Height(Height)]) => _steps = steps;

    /// <summary>Shows the bubble next to the pressed thing, as wide as the number of steps needs.</summary>
    internal void Explain(SceneObject thing, Enum type)
    {
        _steps.Show(type, onClick: null);
        this.Width(Math.Min(_steps.Items.Count(), InView) * Step + Margins);
        _steps.List.SnapTo(_steps.Items.First(item => item.IsTarget));
        ShowAt(thing);
    }
}
