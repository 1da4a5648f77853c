namespace Qel.Vo;

/// <summary>One of the two ways to explain a goal.</summary>
public abstract class QuestWindowStateBase : Component
{
    public virtual void Enable(QuestBase quest) => Object.Active = true;

    public virtual void Disable() => Object.Active = false;
}
