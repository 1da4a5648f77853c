namespace Engine.Tests;

public sealed class LineTests
{
    // The width is that of the sample line. "|" marks the ends of lines.
    [Theory]
    [InlineData("Three eggs, one hummingbird", "Hummingbird", "Three eggs, |one |hummingbird")]
    [InlineData("Three eggs, one hummingbird", "Three eggs, one hummingbird", "Three eggs, one hummingbird")]
    [InlineData("Blink,\nand it hatched.", "and it hatched.", "Blink,|and it hatched.")]
    [InlineData("One\n\ntwo\n", "One", "One||two|")]
    [InlineData("12\u00A0450 coins", "12\u00A0450", "12\u00A0450 |coins")]
    [InlineData("Take 12\u00A0450 coins", "Take 12", "Take |12\u00A0450 |coins")]
    [InlineData("A blue-green egg", "A blue-g", "A blue-|green |egg")]
    [InlineData("Un coffre, ouvre-le vite", "Un coffre, ouvre-", "Un coffre, |ouvre-le vite")]
    [InlineData("Ouvre-le", "Ouvre-", "Ouvre-|le")]
    [InlineData("It costs -5 coins", "It costs -", "It costs |-5 coins")]
    [InlineData("Vogel\u00ADfutter", "Vogelfut", "Vogel\u00AD-|futter")]
    [InlineData("Vogel\u00ADfutter", "Vogelfutter", "Vogel\u00ADfutter")]
    [InlineData("Hummingbird", "Hummi", "Hummi|ngbird")]
    [InlineData("把三朵花合在一起。", "把三朵花", "把三朵花|合在一|起。")]
    [InlineData("「鳥」をタップしてください", "「鳥」をタ", "「鳥」を|タップして|ください")]
    [InlineData("꽃 세 송이를 합치세요", "꽃 세 송이", "꽃 세 |송이를 |합치세요")]
    [InlineData("word      word", "word  ", "word      |word")]
    public void Lines_end_where_their_language_allows(string content, string sample, string expected)
    {
        var lines = new List<Line>();
        var parsed = Read(content);
        parsed.Break(Read(sample).Length, lines);
        Assert.Equal(expected, string.Join('|', lines.Select(line => Written(parsed, line))));
    }

    static ParsedText Read(string content)
    {
        var parsed = new ParsedText();
        parsed.Read(content, thin: false, hasTags: false);
        return parsed;
    }

    static string Written(ParsedText parsed, Line line) =>
        string.Concat(parsed.Tokens[line.First..line.End].ToArray().Select(token => char.ConvertFromUtf32(token.Rune))) + (line.Ending == 0 ? "" : line.Ending);
}
