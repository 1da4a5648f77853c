namespace Engine;

/// <summary>A rule of a style sheet: its position, the classes that must be above the element, those that the element itself must have, and the values.</summary>
sealed record SvgRule(int Order, string[] Above, string[] Needs, SvgValue[] Values, SvgValue[] Variables)
{
    internal bool Holds(string[] classes, SvgScope above)
    {
        foreach (var need in Needs) if (Array.IndexOf(classes, need) < 0) return false;
        foreach (var step in Above) if (!above.Has(step)) return false;
        return true;
    }
}

/// <summary>A style sheet. Later rules win, regardless of how specific a selector is.</summary>
sealed class SvgSheet
{
    readonly Dictionary<string, List<SvgRule>> _rules = [];

    internal SvgSheet(string css)
    {
        for (int note; (note = css.IndexOf("/*", StringComparison.Ordinal)) >= 0;) css = css.Remove(note, css.IndexOf("*/", note, StringComparison.Ordinal) + 2 - note);
        for (int import; (import = css.IndexOf("@import", StringComparison.Ordinal)) >= 0;) css = css.IndexOf(';', import) is >= 0 and var end ? css.Remove(import, end + 1 - import) : css[..import];
        var order = 0;
        foreach (var rule in css.Split('}'))
        {
            var open = rule.IndexOf('{');
            if (open < 0) continue;
            var values = SvgValue.List(rule[(open + 1)..]);
            foreach (var selector in rule[..open].Split(',', StringSplitOptions.TrimEntries)) Add(order++, selector, values);
        }
    }

    /// <summary>Whether there are rules for a class, an id or an element name.</summary>
    internal bool Knows(string selector) => _rules.ContainsKey(selector);

    /// <summary>Adds the rules that match an element, in the order of the sheet.</summary>
    internal void Find(SvgElement element, string[] classes, SvgScope above, List<SvgRule> found)
    {
        var first = found.Count;
        Find(element.Name);
        if (element.Id != null) Find("#" + element.Id);
        foreach (var one in classes) Find("." + one);

        void Find(string key)
        {
            if (!_rules.TryGetValue(key, out var rules)) return;
            foreach (var rule in rules)
            {
                if (!rule.Holds(classes, above)) continue;
                var place = found.Count;
                while (place > first && found[place - 1].Order > rule.Order) place--;
                found.Insert(place, rule);
            }
        }
    }

    void Add(int order, string selector, SvgValue[] values)
    {
        var steps = selector.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (steps.Length == 0) return;
        var last = steps[^1];
        var more = last.IndexOf('.', 1);
        var key = more < 0 ? last : last[..more];
        var needs = more < 0 ? [] : last[(more + 1)..].Split('.');
        if (!_rules.TryGetValue(key, out var rules)) _rules[key] = rules = [];
        rules.Add(new(order, steps[..^1], needs, [.. values.Where(v => !v.IsVariable)], [.. values.Where(v => v.IsVariable)]));
    }
}
