namespace Qel.Utils;

/// <summary>Finds classes of the game by what they are.</summary>
public static class ReflectionHelper
{
    /// <summary>Without the base itself, in the order in which the program holds them.</summary>
    public static List<Type> GetAllDerived<T>() =>
        [.. ApplicationWrapper.GetGameAssemblyTypes().Where(type => type != typeof(T) && !type.IsAbstract && type.IsAssignableTo(typeof(T)))];

    /// <summary>One of each.</summary>
    public static List<T> GetAllDerivedInstances<T>() => [.. GetAllDerived<T>().Select(type => (T)Activator.CreateInstance(type)!)];
}
