namespace Qel.Vo.Common.Data;

/// <summary>Changes only the version number.</summary>
public sealed class GameApiUpdate_29 : IGameApiUpdate
{
    public int GameApiVersion => 29;
}
