namespace Qel.Utils;

/// <summary>Finds classes of the game by their base class or interface.</summary>
public static class ReflectionHelper
{
    /// <summary>All concrete subclasses, without the base itself.</summary>
    public static List<Type> GetAllDerived<T>() =>
        [.. ApplicationWrapper.GetGameAssemblyTypes().Where(type => type != typeof(T) && !type.IsAbstract && type.IsAssignableTo(typeof(T)))];

    /// <summary>One new instance of each concrete subclass.</summary>
    public static List<T> GetAllDerivedInstances<T>() => [.. GetAllDerived<T>().Select(type => (T)Activator.CreateInstance(type)!)];
}
