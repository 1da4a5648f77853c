namespace Qel.Vo;

/// <summary>How the tutorial continues after a step. For steps at the same time, the highest value counts.</summary>
public enum TutorialWaiter
{
    StartNextInstant,

    /// <summary>Continues when the player presses or another part calls NextStep.</summary>
    None,

    /// <summary>Like None, but runs the same step again.</summary>
    Repeat,

    /// <summary>Continues only when the step calls EndWait.</summary>
    Block,
}
