namespace Qel.Vo;

/// <summary>Whether the game opens the shop by itself.</summary>
public record StoreWindowArgs(bool IsAutoShow) : IWindowArgs;
