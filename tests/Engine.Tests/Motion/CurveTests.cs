/*
 * Checks that curves and gradients mix evenly between neighbouring keys and hold their end values
 * outside them.
 */
namespace Engine.Tests;

public sealed class CurveTests
{
    [Theory]
    [InlineData(-1, 2)]
    [InlineData(.2, 2)]
    [InlineData(.3, 3)]
    [InlineData(.4, 4)]
    [InlineData(.55, 1)]
    [InlineData(.7, 2)]
    [InlineData(1, 0)]
    [InlineData(9, 0)]
    public void Keys_without_a_moment_stand_evenly_between_their_neighbours(float moment, float value)
    {
        // The bare 1 falls halfway between .4 and .7, at .55, and the closing 0 at moment 1.
        Curve curve = [(2, .2), (4, .4), 1, (2, .7), 0];
        Assert.Equal(value, curve.Straight().At(moment), .001f);
    }

    [Fact]
    public void A_gradient_mixes_neighbours_and_rests_at_its_ends()
    {
        var gradient = new Gradient((0xFF0000, .2f), (0x0000FF, .6f));
        // Moment .3 is a quarter of the way from .2 to .6, so red keeps 191 (BF) and blue gets 64
        // (40).
        Assert.Equal([0xFF0000, 0xBF0040, 0x0000FF], new[] { 0, .3f, 1 }.Select(at => gradient.At(at).Rgb));
    }
}
