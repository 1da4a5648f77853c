namespace Qel.Vo;

/// <summary>How a lesson goes on after a step. Of several steps at the same time, the greatest counts.</summary>
public enum TutorialWaiter
{
    StartNextInstant,

    /// <summary>With the next press, or whoever else calls NextStep.</summary>
    None,

    /// <summary>The same way, but with the same step again.</summary>
    Repeat,

    /// <summary>Only when the step has waited long enough.</summary>
    Block,
}
