/*
 * Types written keys into an InputField in a headless game and compares its content, or what its
 * Text shows, with what is expected. Typed starts the game, focuses the field and hands the string
 * to Press, which cuts it into keys and runs of plain text, queues each part in PendingInput and
 * runs a frame. The last test uses Press too, but watches who reacts to Escape.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace Engine.Tests;

public sealed partial class InputFieldTests
{
    // Keys are written in braces, with ^ for control and + for shift.
    [Theory]
    [InlineData("abc{LeftArrow}X", "abXc")]
    [InlineData("one two{^LeftArrow}X", "one Xtwo")]
    [InlineData("one two{^+LeftArrow}X", "one X")]
    [InlineData("one two{Home}{^RightArrow}X", "oneX two")]
    [InlineData("one two{^A}X", "X")]
    [InlineData("one two{^Backspace}", "one ")]
    [InlineData("ab{Home}{Delete}{Delete}{Delete}", "")]
    [InlineData("a👍🏽é{Backspace}{Backspace}", "a")]
    [InlineData("ab{Home}{+End}{Backspace}{Backspace}c", "c")]
    [InlineData("one{^A}{^C}{End}{^V}", "oneone")]
    [InlineData("one{^A}{^X}a{^V}", "aone")]
    [InlineData("abc{^A}{LeftArrow}X{^A}{RightArrow}Y", "XabcY")]
    [InlineData("<u>a</u>", "<u>a</u>")]
    [InlineData("abcdefghijklm", "abcdefghij")]
    [InlineData("abcdefghij{^A}xyz", "xyz")]
    [InlineData("ab{Enter}cd", "ab")]
    [InlineData("ab{Escape}cd", "ab")]
    public void Keys_edit_a_line(string keys, string expected) => Assert.Equal(expected, Typed(keys, new() { Text = new(), MostLetters = 10 }));

    /// <summary>
    /// Up and down keep the column as far as the line reaches: from behind cd the caret goes up to
    /// behind ab, but on an empty line it stands at the start.
    /// </summary>
    [Theory]
    [InlineData("ab{Enter}cd{UpArrow}X", "abX\ncd")]
    [InlineData("ab{Enter}cd{Home}X{DownArrow}{End}Y", "ab\nXcdY")]
    [InlineData("a{Enter}{Enter}b{UpArrow}X{UpArrow}Y", "aY\nX\nb")]
    public void Keys_edit_several_lines(string keys, string expected) => Assert.Equal(expected, Typed(keys, new() { Text = new(), ManyLines = true }));

    /// <summary>
    /// A number takes digits and a minus at its start: the letters, the point and a later minus are
    /// dropped, and so is a 5 in front of the minus. A refused x leaves the selected text in place.
    /// </summary>
    [Theory]
    [InlineData(InputKind.Number, "-1a2-.3", "-123", "-123")]
    [InlineData(InputKind.Number, "12{Home}-{Home}5{^A}x", "-12", "-12")]
    [InlineData(InputKind.Password, "ab c", "ab c", "••••")]
    public void The_kind_of_a_field_decides_what_can_be_typed_and_how_it_is_shown(InputKind kind, string keys, string expected, string seen)
    {
        var text = new Text();
        Assert.Equal((expected, seen), (Typed(keys, new() { Text = text, Kind = kind }), text.Content));
    }

    [Fact]
    public void A_password_is_never_copied_and_lines_are_joined_where_only_one_has_room()
    {
        App.Copy("two\r\nlines\0");
        // Copying and cutting do nothing in a password, so secret stays and the clipboard still
        // holds the two lines. Pasted into a single line, the line break becomes a space and the
        // zero character is dropped.
        Assert.Equal("secrettwo lines", Typed("secret{^A}{^C}{^X}{End}{^V}", new() { Text = new(), Kind = InputKind.Password }));
    }

    [Fact]
    public void The_key_that_ends_typing_does_nothing_else()
    {
        var field = new InputField { Text = new() };
        var window = new Closing();
        using var game = new HeadlessHost(() => new SceneObject(null, [field, window]));
        field.IsFocused = true;
        Press(game, "{Escape}");
        Assert.False(field.IsFocused || Input.IsTyping || window.IsClosed);
        Press(game, "{Escape}");
        Assert.True(window.IsClosed);
    }

    sealed class Closing : Component, IFrame
    {
        internal bool IsClosed;
        /// <summary>
        /// Once set, the flag stays set, so the test can read it after later frames although the
        /// key counts for one frame.
        /// </summary>
        public void OnFrame() => IsClosed |= Input.WentDown(ConsoleKey.Escape) && !Input.IsTyping;
    }

    static string Typed(string keys, InputField field)
    {
        using var game = new HeadlessHost(() => field);
        game.Run();
        field.IsFocused = true;
        Press(game, keys);
        Assert.Empty(game.Errors);
        return field.Content;
    }

    static void Press(HeadlessHost game, string keys)
    {
        foreach (Match part in Parts().Matches(keys))
        {
            var with = (part.Value.Contains('^') ? ConsoleModifiers.Control : 0) | (part.Value.Contains('+') ? ConsoleModifiers.Shift : 0);
            // Only a part in braces fills group 1, and a misspelt key name throws. Plain text goes
            // in rune by rune, so the thumb and its skin tone are two strokes that one Backspace
            // must remove together.
            if (part.Groups[1].Success) PendingInput.Strokes.Add(new(Enum.Parse<ConsoleKey>(part.Groups[1].Value), KeyMove.Down, with));
            else foreach (var letter in part.Value.EnumerateRunes()) PendingInput.Strokes.Add(new(ConsoleKey.None, KeyMove.Down, ConsoleModifiers.None, letter));
            game.Run();
        }
        game.Run();
    }

    /// <summary>
    /// The signs ^ and + stay outside the group, so {^+LeftArrow} gives LeftArrow.
    /// </summary>
    [GeneratedRegex(@"\{[\^+]*(\w+)\}|[^{]+")] private static partial Regex Parts();
}
