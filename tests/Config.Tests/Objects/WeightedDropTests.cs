namespace Config.Tests;

public sealed class WeightedDropTests
{
    // Rolls start at 0, so the first row wins one roll more than its weight. A row without a weight takes all rolls that reach it.
    [Theory]
    [InlineData(new[] { 50, 50 }, new[] { 51, 50 })]
    [InlineData(new[] { 30, 0, 20 }, new[] { 31, 20, 0 })]
    [InlineData(new[] { 0, 90 }, new[] { 91, 0 })]
    [InlineData(new[] { 1, 1, 1, 1 }, new[] { 2, 2, 1, 0 })]
    [InlineData(new[] { 7 }, new[] { 8 })]
    public void Rows_are_picked_by_weight(int[] weights, int[] shares)
    {
        List<DropConfig> drops = [.. weights.Select(weight => new DropConfig { StaticDrop = ActorStaticType.water_1, Percents = weight })];
        var picked = new int[weights.Length];
        var times = 2000 * shares.Sum();
        Chance.Seed(1);
        for (var i = 0; i < times; i++) picked[drops.IndexOf(DropConfigStorage.Instance.RandomDrop(drops)!)]++;

        // Each row comes within a tenth of its share. A row without a share never comes.
        for (var i = 0; i < shares.Length; i++) Assert.InRange(picked[i], 1800 * shares[i], 2200 * shares[i]);
    }

    [Fact]
    public void Nothing_is_picked_from_nothing() => Assert.Null(DropConfigStorage.Instance.RandomDrop([]));
}
