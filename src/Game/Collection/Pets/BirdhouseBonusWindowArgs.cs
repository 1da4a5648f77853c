namespace Qel.Vo.UI;

/// <summary>Who wakes anyway, and what happens with the one that is chosen.</summary>
public sealed record BirdhouseBonusWindowArgs(AnimalAI Animal, Action<AnimalAI> OnBirdSelected) : IWindowArgs;
