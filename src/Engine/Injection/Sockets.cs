using System.Collections.Concurrent;
using System.Reflection;

namespace Engine;

/// <summary>A member marked with [Inject], and the types that it needs.</summary>
sealed record Socket(string Name, (Type Type, bool Optional)[] Needs, Action<object, object?[]> Set);

/// <summary>Finds the marked members of each class, once. Those of base classes come first, methods last.</summary>
static class Sockets
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, Socket[]> _known = [];

    internal static Socket[] Of(Type type) => _known.GetOrAdd(type, Read);

    /// <summary>The constructor with the most parameters.</summary>
    internal static ConstructorInfo MakerOf(Type type) =>
        type.GetConstructors(Own).MaxBy(maker => maker.GetParameters().Length) ?? throw new InvalidOperationException($"{type.Name} has no constructor.");

    internal static bool IsOptional(ParameterInfo parameter) => new NullabilityInfoContext().Create(parameter).WriteState == NullabilityState.Nullable;

    static Socket[] Read(Type type)
    {
        var lines = new List<Type>();
        for (var line = type; line != null && line != typeof(Component) && line != typeof(object); line = line.BaseType) lines.Insert(0, line);
        return [.. lines.SelectMany(Values), .. lines.SelectMany(Methods)];
    }

    static IEnumerable<Socket> Values(Type type)
    {
        foreach (var field in type.GetFields(Own).Where(IsMarked))
            yield return new(field.Name, [(field.FieldType, new NullabilityInfoContext().Create(field).WriteState == NullabilityState.Nullable)], (thing, values) => field.SetValue(thing, values[0]));
        foreach (var property in type.GetProperties(Own).Where(IsMarked))
            yield return new(property.Name, [(property.PropertyType, new NullabilityInfoContext().Create(property).WriteState == NullabilityState.Nullable)], (thing, values) => property.SetValue(thing, values[0]));
    }

    static IEnumerable<Socket> Methods(Type type) =>
        from method in type.GetMethods(Own)
        where IsMarked(method)
        select new Socket(method.Name, [.. method.GetParameters().Select(parameter => (parameter.ParameterType, IsOptional(parameter)))],
            (thing, values) => method.Invoke(thing, BindingFlags.DoNotWrapExceptions, null, values, null));

    static bool IsMarked(MemberInfo member) => member.IsDefined(typeof(InjectAttribute), inherit: false);
}
