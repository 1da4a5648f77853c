namespace Bench.Budgets;

/// <summary>Presses buttons at random in the four games of the fair, while other windows cover them, turns and days end, and the player leaves and comes back.</summary>
sealed class Fair : Budget
{
    const int Presses = 40_000, PressesOfAVisitor = 500;

    public override IEnumerable<Line> Measure()
    {
        var presses = Tries ?? Presses;
        var visitors = Enumerable.Range(0, (presses + PressesOfAVisitor - 1) / PressesOfAVisitor);
        var faults = Watched.PlaySideBySide<FairVisitor.Fault>(visitors, seed => ["visit-fair", $"{seed}", $"{Math.Min(presses, PressesOfAVisitor)}"]);
        yield return new(faults[0], 0, $"games that are stuck, in {presses} presses");
        yield return new(faults[1], 0, "prizes lost or paid twice");
        yield return new(faults[2], 0, "times crystals were taken for nothing");
        yield return new(faults[3], 0, "errors logged");
    }

    /// <summary>Visits the fair in this process.</summary>
    internal static int Play(int seed, int presses) => Watched.Play<FairVisitor.Fault>(["visit-fair", $"{seed}", $"{presses}"], presses, () => new FairVisitor(seed));
}
