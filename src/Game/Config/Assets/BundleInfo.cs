namespace Qel.Vo;

/// <summary>A bundle of art that can be downloaded later. Local bundles ship with every version of the program.</summary>
public sealed record BundleInfo(string Key, bool IsLocal = false);
