namespace Qel.Vo.Common.Data;

public sealed class ResourceChangingParams(ResourceType resource, int amount)
{
    public ResourceType Resource = resource;
    public int Amount = amount;

    /// <summary>The cell that the gain comes from. Resources that do not fit into storage are placed there.</summary>
    public Cell Position { get; private set; }

    public ResourceChangingParams SetPosition(Cell cell)
    {
        Position = cell;
        return this;
    }
}
