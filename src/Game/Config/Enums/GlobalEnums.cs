namespace Qel.Vo;

/// <summary>Enumerations that the field's tables and saves hold.</summary>
public static partial class GlobalEnums;
