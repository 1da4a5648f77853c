namespace Qel.Vo;

/// <summary>Widgets that stand over things on the field.</summary>
public sealed partial class FieldHudContainer : Component;
