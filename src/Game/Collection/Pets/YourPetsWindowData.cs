namespace Qel.Vo.UI;

/// <summary>One kind of bird: the egg first, then the birds that grow from it.</summary>
public sealed record YourPetsWindowData(int TabID, int ChainID, IReadOnlyList<Enum> ChainActorsType)
{
    /// <summary>Met since the book was first opened, and not looked at yet.</summary>
    public bool IsNew { get; set; }
}
