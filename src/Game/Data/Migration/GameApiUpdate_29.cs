namespace Qel.Vo.Common.Data;

/// <summary>Only marks the version.</summary>
public sealed class GameApiUpdate_29 : IGameApiUpdate
{
    public int GameApiVersion => 29;
}
