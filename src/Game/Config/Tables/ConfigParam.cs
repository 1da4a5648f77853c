using System.ComponentModel;
using System.Text.RegularExpressions;

namespace Qel.Vo;

public sealed partial class ConfigParam(string paramName, string? paramValue)
{
    public string? StringValue { get; } = paramValue;

    public int IntValue => string.IsNullOrEmpty(StringValue) ? 0 : int.Parse(StringValue, CultureInfo.InvariantCulture);

    public float FloatValue => string.IsNullOrEmpty(StringValue) ? 0 : float.Parse(StringValue, CultureInfo.InvariantCulture);

    public bool BoolValue => StringValue switch
    {
        null => throw new ArgumentNullException(paramName),
        var text when True.IsMatch(text) => true,
        var text when False.IsMatch(text) => false,
        var text => throw new FormatException($"ConfigValue '{text}' is not a boolean value"),
    };

    public List<int> IntArrayValue
    {
        get
        {
            var numbers = new List<int>();
            foreach (var piece in Pieces)
                if (int.TryParse(piece, NumberStyles.None, CultureInfo.InvariantCulture, out var number)) numbers.Add(number);
            return numbers;
        }
    }

    string[] Pieces
    {
        get
        {
            var list = List.Match(StringValue ?? throw new ArgumentNullException(paramName));
            return list.Success ? list.Groups["numbers"].Value.Split(';') : throw new FormatException($"ConfigValue '{StringValue}' is not a array");
        }
    }

    /// <summary>A missing parameter counts as 0.</summary>
    public static implicit operator int(ConfigParam? param) => param?.IntValue ?? 0;

    /// <summary>Whether another value can be read as the type of this one. An empty text passes as a number, and a whole number as a float.</summary>
    internal bool IsSameKind(ConfigParam other) => (StringValue ?? "", other.StringValue ?? "") switch
    {
        var (own, text) when int.TryParse(own, CultureInfo.InvariantCulture, out _) => text == "" || int.TryParse(text, CultureInfo.InvariantCulture, out _),
        var (own, text) when float.TryParse(own, CultureInfo.InvariantCulture, out _) => text == "" || float.TryParse(text, CultureInfo.InvariantCulture, out var number) && float.IsFinite(number),
        var (own, text) when True.IsMatch(own) || False.IsMatch(own) => True.IsMatch(text) || False.IsMatch(text),
        var (own, text) => !List.IsMatch(own) || List.IsMatch(text),
    };

    public List<T> GetArrayValue<T>()
    {
        var converter = TypeDescriptor.GetConverter(typeof(T));
        if (!converter.CanConvertFrom(typeof(string))) throw new ArrayTypeMismatchException($"Array elem type {typeof(T)} doesnt have converter");
        var values = new List<T>();
        foreach (var piece in Pieces)
        {
            try { values.Add((T)converter.ConvertFromInvariantString(piece)!); }
            catch (Exception e) { Log.Error(new RethrowException(e, $"Cant cast value {piece} to type {typeof(T)}")); }
        }
        return values;
    }

    public T GetEnumValue<T>() where T : struct, Enum => Enum.Parse<T>(StringValue!);

    [GeneratedRegex("^(1|true|t|yes|y|on)$", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex True { get; }

    [GeneratedRegex("^(0|false|f|no|n|off|)$", RegexOptions.IgnoreCase | RegexOptions.CultureInvariant)]
    private static partial Regex False { get; }

    [GeneratedRegex(@"\[(?<numbers>[0-9;]+)\]")]
    private static partial Regex List { get; }
}
