namespace Qel.Vo;

/// <summary>A thing that can come on top, and its chance in percent.</summary>
public readonly record struct ResultTypeModifierInfo(float chance, Enum additionalMergeActor);
