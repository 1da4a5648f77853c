namespace Qel.Vo;

/// <summary>An extra result of a merge, and its chance in percent.</summary>
public readonly record struct ResultTypeModifierInfo(float chance, Enum additionalMergeActor);
