namespace Qel.Vo;

/// <summary>One step on the way to a thing.</summary>
public sealed partial class QuestLibraryItem : Component;
