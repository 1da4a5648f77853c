using System.Reflection;

namespace Bench;

/// <summary>A measured figure and its budget. What describes the figure when a budget has several.</summary>
readonly record struct Line(double Figure, double Budget, string What = "");

/// <summary>Base of all budgets for speed and size. Classes in the folder Budgets are found by reflection; their lower-case class name is the name of the budget.</summary>
abstract class Budget
{
    /// <summary>Number of repetitions for budgets that count; null uses the default of each.</summary>
    public static int? Tries { get; set; }

    /// <summary>Warms up and measures once. Each budget opens the window, sound and files that it needs.</summary>
    public abstract IEnumerable<Line> Measure();

    /// <summary>All budgets, sorted by name.</summary>
    public static IReadOnlyList<Budget> All { get; } =
    [
        .. from type in Assembly.GetExecutingAssembly().GetTypes()
           where type.IsSubclassOf(typeof(Budget)) && !type.IsAbstract
           orderby type.Name
           select (Budget)Activator.CreateInstance(type)!,
    ];

    public string Name => GetType().Name.ToLowerInvariant();
}
