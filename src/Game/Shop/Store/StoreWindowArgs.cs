namespace Qel.Vo;

/// <summary>IsAutoShow is true when the game opens the window by itself.</summary>
public record StoreWindowArgs(bool IsAutoShow) : IWindowArgs;
