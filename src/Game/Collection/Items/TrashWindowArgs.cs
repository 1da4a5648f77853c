namespace Qel.Vo;

public sealed record TrashWindowArgs(int ID, Actor ActorToRemove) : IWindowArgs;
