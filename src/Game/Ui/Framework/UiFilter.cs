namespace Nuvi.Sketch;

/// <summary>Filters that keep windows from opening. A create filter discards the request; a process filter makes it wait.</summary>
public sealed class UiFilter
{
    readonly List<IUiWindowFilter> _windowProcessFilters = [], _comandShowFilters = [];

    /// <summary>Counts the changes of process filters, so that a stack knows when to try its waiting commands again.</summary>
    internal int Changes { get; private set; }

    public void AddFilterAll(IUiWindowFilter commandFilter)
    {
        AddCreateFilter(commandFilter);
        AddProcessFilter(commandFilter);
    }

    /// <summary>Makes these windows wait until the sequence has ended or was stopped.</summary>
    public Sequence HoldBack(Sequence seen, params Type[] windows)
    {
        var filter = new UiWindowFilterSkipWindows(windows);
        AddProcessFilter(filter);
        return seen.OnEnd(() => RemoveProcessFilter(filter));
    }

    public void AddCreateFilter(IUiWindowFilter commandFilter) => _comandShowFilters.Add(commandFilter);

    public void AddProcessFilter(IUiWindowFilter commandFilter)
    {
        _windowProcessFilters.Add(commandFilter);
        Changes++;
    }

    public void RemoveFilterAll(IUiWindowFilter commandFilter)
    {
        RemoveCreaterFilter(commandFilter);
        RemoveProcessFilter(commandFilter);
    }

    public void RemoveCreaterFilter(IUiWindowFilter commandFilter) => _comandShowFilters.Remove(commandFilter);

    public void RemoveProcessFilter(IUiWindowFilter commandFilter)
    {
        _windowProcessFilters.Remove(commandFilter);
        Changes++;
    }

    public bool CanCreateCommand(Type windowType) => _comandShowFilters.TrueForAll(filter => filter.CanBeExecuted(windowType));

    public bool CanStartProcessCommand(Type windowType) => _windowProcessFilters.TrueForAll(filter => filter.CanBeExecuted(windowType));
}
