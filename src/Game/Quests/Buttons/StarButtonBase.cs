namespace Qel.Vo;

/// <summary>The button of one goal at the side of the field.</summary>
public abstract partial class StarButtonBase : Component
{
    public QuestBase CurQuest { get; private set; } = null!;
    public int QuestID => CurQuest.ID;
}
