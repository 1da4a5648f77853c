/*
 * Checks the cells that a thing covers. The first test gives offsets from a thing's own cell to
 * ActorStaticFormData and reads which corner of a 2 by 2 block that cell is; the second checks the
 * order of the covered cells and the reuse of a cached result.
 */
using Corner = Qel.Vo.ActorStaticFormData.PivotPosition;

namespace Field.Tests.Grid;

public sealed class FormTests
{
    /// <summary>
    /// The own cell is left out of the offsets. Others to the right and above make it BotLeft. No
    /// offsets mean a single cell, which is valid; three in a row or only two form no block and
    /// give None with an error.
    /// </summary>
    public static TheoryData<Cell[], Corner, int> Forms => new()
    {
        { [], Corner.None, 0 },
        { [new(1, 0), new(0, 1), new(1, 1)], Corner.BotLeft, 0 },
        { [new(-1, 0), new(0, -1), new(-1, -1)], Corner.TopRight, 0 },
        { [new(1, 0), new(0, -1), new(1, -1)], Corner.TopLeft, 0 },
        { [new(-1, 0), new(0, 1), new(-1, 1)], Corner.BotRight, 0 },
        { [new(1, 0), new(2, 0), new(3, 0)], Corner.None, 1 },
        { [new(1, 0), new(1, 1)], Corner.None, 1 },
    };

    [Theory(DisableDiscoveryEnumeration = true)]
    [MemberData(nameof(Forms))]
    public void A_block_knows_the_corner_of_its_own_cell(Cell[] offsets, Corner expected, int errors)
    {
        // The host has to be there before the form is made, since it collects the errors.
        using var host = new HeadlessHost(() => new SceneObject());
        Assert.Equal(expected, new ActorStaticFormData(offsets).Pivot);
        Assert.Equal(errors, host.Errors.Count);
    }

    [Fact]
    public void Its_own_cell_comes_first_or_last()
    {
        ActorCatalogue.List();
        var form = new ActorStaticForm(ActorStaticType.Totem);
        // Sorted by Y and then X, because only the place of the own cell is fixed: GetFormPos puts
        // it first, GetFormAtPos last.
        Assert.Equal([new(5, 7), new(6, 7), new(5, 8), new(6, 8)], form.GetFormPos(new(5, 7)).Order(Comparer<Cell>.Create((one, other) => (one.Y, one.X).CompareTo((other.Y, other.X)))));
        Assert.Equal(new Cell(5, 7), form.GetFormPos(new(5, 7))[0]);
        Assert.Equal(new Cell(5, 7), ActorsStorage.Instance.GetActorForm(ActorStaticType.Totem).GetFormAtPos(new(5, 7))[^1]);
        // Both calls return the same array, so a result must be used before the next call and not
        // kept.
        Assert.Same(form.GetFormPosWithCache(default), form.GetFormPosWithCache(new(1, 1)));
        Assert.Equal([new Cell(2, 2)], new ActorStaticForm(ActorStaticType.Plant_1).GetFormPosWithCache(new(2, 2)));
    }
}
