namespace Engine;

/// <summary>The classes and variables of an element's parents.</summary>
sealed class SvgScope(SvgScope? above, string[] classes, SvgValue[][] variables)
{
    internal static readonly SvgScope None = new(null, [], []);

    /// <summary>Whether an element above has this class, such as ".leaf".</summary>
    internal bool Has(string selector)
    {
        for (var scope = this; scope != null; scope = scope.Above)
            foreach (var one in scope.Classes) if (selector.AsSpan(1).SequenceEqual(one)) return true;
        return false;
    }

    /// <summary>Replaces variables by their values; unknown ones by "none".</summary>
    internal string Resolve(string value)
    {
        var scope = this;
        while (value.StartsWith("var(", StringComparison.Ordinal))
        {
            if (!scope.Find(value.AsSpan(4, value.Length - 5), out var found, out var at)) return "none";
            // --md:var(--dk) refers to the same element, --md:var(--md) to its parents.
            scope = found == value ? at.Above ?? None : at;
            value = found;
        }
        return value;
    }

    SvgScope? Above => above;
    string[] Classes => classes;

    bool Find(ReadOnlySpan<char> name, out string value, out SvgScope at)
    {
        for (var scope = this; scope != null; scope = scope.Above)
            if (scope.FindHere(name) is { } found)
            {
                (value, at) = (found, scope);
                return true;
            }
        (value, at) = ("none", None);
        return false;
    }

    string? FindHere(ReadOnlySpan<char> name)
    {
        for (var i = variables.Length - 1; i >= 0; i--)
            for (var j = variables[i].Length - 1; j >= 0; j--)
                if (name.SequenceEqual(variables[i][j].Name)) return variables[i][j].Value;
        return null;
    }
}
