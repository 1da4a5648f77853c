namespace Qel.Vo.UI;

/// <summary>One kind of bird. The chain begins with the egg.</summary>
public sealed record YourPetsWindowData(int TabID, int ChainID, IReadOnlyList<Enum> ChainActorsType)
{
    /// <summary>True for a kind that the player has met since the first visit but not looked at yet.</summary>
    public bool IsNew { get; set; }
}
