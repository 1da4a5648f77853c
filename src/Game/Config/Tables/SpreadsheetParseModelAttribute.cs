namespace Qel.Vo;

/// <summary>Marks the row classes of tables. Their fields are the columns.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class SpreadsheetParseModelAttribute : Attribute;
