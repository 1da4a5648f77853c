namespace Qel.Vo;

/// <summary>The cells that a type covers beside its own.</summary>
public sealed class ActorStaticFormData(params Cell[] form)
{
    public IReadOnlyList<Cell> Form => form;
    public bool IsMulticell => form.Length > 0;

    public List<Cell> GetFormAtPos(Cell center) => [.. form.Select(offset => offset + center), center];
}
