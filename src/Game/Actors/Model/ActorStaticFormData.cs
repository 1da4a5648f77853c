namespace Qel.Vo;

/// <summary>The cells that a type covers in addition to its own.</summary>
public sealed class ActorStaticFormData(params Cell[] form)
{
    /// <summary>The corner of a block of four that is the type's own cell.</summary>
    public enum PivotPosition { None, TopLeft, TopRight, BotLeft, BotRight }

    public IReadOnlyList<Cell> Form => form;
    public bool IsMulticell => form.Length > 0;

    public PivotPosition Pivot
    {
        get
        {
            if (!IsMulticell) return PivotPosition.None;
            foreach (var offset in form.Length == 3 ? form : [])
                switch (offset)
                {
                    case (1, 1, _): return PivotPosition.BotLeft;
                    case (-1, 1, _): return PivotPosition.BotRight;
                    case (1, -1, _): return PivotPosition.TopLeft;
                    case (-1, -1, _): return PivotPosition.TopRight;
                }
            Log.Error($"cell is multi, but count = {form.Length}");
            return PivotPosition.None;
        }
    }

    /// <summary>The covered cells. The last one is the actor's own cell.</summary>
    public List<Cell> GetFormAtPos(Cell center) => [.. form.Select(offset => offset + center), center];
}
