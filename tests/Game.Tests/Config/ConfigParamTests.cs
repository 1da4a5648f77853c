namespace Game.Tests;

public sealed class ConfigParamTests
{
    static ConfigParam Param(string? text) => new("name", text);

    [Theory]
    [InlineData("", 0, 0f)]
    [InlineData(null, 0, 0f)]
    [InlineData(" -12 ", -12, -12f)]
    public void Numbers(string? text, int whole, float real) => Assert.Equal((whole, real), (Param(text).IntValue, Param(text).FloatValue));

    [Fact]
    public void Fractions_have_a_point_in_every_country()
    {
        var here = CultureInfo.CurrentCulture;
        try
        {
            CultureInfo.CurrentCulture = new("de-DE");
            Assert.Equal(1.5f, Param("1.5").FloatValue);
            Assert.Equal(15f, Param("1,5").FloatValue);
        }
        finally { CultureInfo.CurrentCulture = here; }
        Assert.Throws<FormatException>(() => Param("1.5").IntValue);
    }

    [Theory]
    [InlineData("TRUE", true)]
    [InlineData("y", true)]
    [InlineData("On\n", true)]
    [InlineData("Off", false)]
    [InlineData("", false)]
    public void Switches(string text, bool on) => Assert.Equal(on, Param(text).BoolValue);

    [Theory]
    [InlineData("[1;2;3]", new[] { 1, 2, 3 })]
    [InlineData("[1;;2;]", new[] { 1, 2 })]
    [InlineData("x[4;5]y[6]", new[] { 4, 5 })]
    [InlineData("[3;99999999999]", new[] { 3 })]
    public void Lists(string text, int[] numbers) => Assert.Equal(numbers, Param(text).IntArrayValue);

    [Fact]
    public void Wrong_values_are_named()
    {
        Assert.Equal("ConfigValue 'maybe' is not a boolean value", Assert.Throws<FormatException>(() => Param("maybe").BoolValue).Message);
        Assert.Equal("ConfigValue '[-1]' is not a array", Assert.Throws<FormatException>(() => Param("[-1]").IntArrayValue).Message);
        Assert.Throws<ArgumentException>(() => Param("Chicken_Egg1").GetEnumValue<ActorStaticType>());
    }

    [Fact]
    public void The_first_pair_of_a_name_wins()
    {
        var row = new CampSettings { ParamName_1 = "item_count", ParamValue_1 = "3", ParamValue_2 = "4", ParamName_3 = "item_count", ParamValue_3 = "5" };
        Assert.Equal(3, row.Params.GetParam(CampSettings.ItemCount));
        Assert.False(row.Params.HaveParam(""));
        Assert.Equal(0, row.Params.GetParam("missing"));
    }
}
