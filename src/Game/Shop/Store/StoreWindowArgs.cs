namespace Qel.Vo;

/// <summary>Whether the game opens the shop by itself.</summary>
public sealed record StoreWindowArgs(bool IsAutoShow) : IWindowArgs;
