namespace Qel.Vo.UI;

/// <summary>The bird that wakes up in any case, and the action for the second one that the player chooses.</summary>
public sealed record BirdhouseBonusWindowArgs(AnimalAI Animal, Action<AnimalAI> OnBirdSelected) : IWindowArgs;
