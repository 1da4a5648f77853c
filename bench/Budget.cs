using System.Reflection;

namespace Bench;

/// <summary>One figure against its budget; says what it is where a name has several.</summary>
readonly record struct Line(double Figure, double Budget, string What = "");

/// <summary>Something that must stay fast or small. Each class in Budgets is found by itself; its name in small letters is the budget's.</summary>
abstract class Budget
{
    /// <summary>How often to try, for those that count; otherwise as often as each thinks right.</summary>
    public static int? Tries { get; set; }

    /// <summary>Measures once, after warming up. Screen, sound and disk are its own business.</summary>
    public abstract IEnumerable<Line> Measure();

    /// <summary>All of them by name.</summary>
    public static IReadOnlyList<Budget> All { get; } =
    [
        .. from type in Assembly.GetExecutingAssembly().GetTypes()
           where type.IsSubclassOf(typeof(Budget)) && !type.IsAbstract
           orderby type.Name
           select (Budget)Activator.CreateInstance(type)!,
    ];

    public string Name => GetType().Name.ToLowerInvariant();
}
