namespace Qel.Vo;

/// <summary>Art that can be loaded later, by its label. Local art is part of every version of the program.</summary>
public sealed record BundleInfo(string Key, bool IsLocal = false);
