namespace Nuvi.Sketch;

/// <summary>Create filters make a refused window vanish, process filters make it wait.</summary>
public sealed class UiFilter
{
    readonly List<IUiWindowFilter> _windowProcessFilters = [], _comandShowFilters = [];

    /// <summary>How often those that make windows wait have changed.</summary>
    internal int Changes { get; private set; }

    public void AddFilterAll(IUiWindowFilter commandFilter)
    {
        AddCreateFilter(commandFilter);
        AddProcessFilter(commandFilter);
    }

    /// <summary>Lets these windows wait until something was seen, also when it is cut short.</summary>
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
