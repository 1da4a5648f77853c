namespace Qel.Vo;

/// <summary>What a tapped thing offers, beside it.</summary>
public sealed partial class OnTapPopup : Component
{
    public void Hide() { }

    /// <summary>What an actor will give, and in how many seconds.</summary>
    public void Show(Actor actor, Enum objectType, int seconds) { }
}
