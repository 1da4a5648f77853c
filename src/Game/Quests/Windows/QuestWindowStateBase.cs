namespace Qel.Vo;

/// <summary>The part of the quest window that explains how to complete the quest.</summary>
public abstract class QuestWindowStateBase : Component
{
    public virtual void Enable(QuestBase quest) => Object.Active = true;

    public virtual void Disable() => Object.Active = false;
}
