using System.Collections.Concurrent;
using System.Reflection;
using System.Reflection.Metadata;
using System.Runtime.Serialization;

namespace Qel.Vo.Data;

/// <summary>The types allowed in a save: serializable classes of the game, and lists, sets and dictionaries of them. All others are rejected.</summary>
static class SavedTypes
{
    static readonly Dictionary<string, Type> _byName = Gather();
    static readonly ConcurrentDictionary<Type, SavedType> _plans = new();

    internal static IEnumerable<Type> All => _byName.Values.Where(type => type.Assembly == typeof(SavedTypes).Assembly);

    internal static SavedType Of(Type type) => _plans.GetOrAdd(type, made => _byName.ContainsValue(made) ? new(made) : throw new SerializationException($"{made} is not made to be saved."));

    /// <summary>The code of a primitive type in the stream, or 0 for other types.</summary>
    internal static byte Code(Type type) => (byte)(type.IsEnum ? 0 : Type.GetTypeCode(type) switch
    {
        TypeCode.Boolean => 1,
        TypeCode.Byte => 2,
        TypeCode.Double => 6,
        TypeCode.Int32 => 8,
        TypeCode.Int64 => 9,
        TypeCode.Single => 11,
        TypeCode.UInt64 => 16,
        _ => 0,
    });

    /// <summary>Finds a type by its name in the stream.</summary>
    internal static Type Find(TypeName name)
    {
        if (name.IsArray) return Find(name.GetElementType()).MakeArrayType();
        if (!name.IsConstructedGenericType) return _byName.GetValueOrDefault(name.FullName) ?? throw Unknown(name);
        var generic = name.GetGenericTypeDefinition().FullName switch
        {
            "System.Collections.Generic.List`1" => typeof(List<>),
            "System.Collections.Generic.HashSet`1" => typeof(HashSet<>),
            "System.Collections.Generic.Dictionary`2" => typeof(Dictionary<,>),
            _ => throw Unknown(name),
        };
        return generic.MakeGenericType([.. name.GetGenericArguments().Select(Find)]);
    }

    static SerializationException Unknown(TypeName name) => new($"A save holds {name.FullName}, which is not one of the game's saved types.");

    static Dictionary<string, Type> Gather() => typeof(SavedTypes).Assembly.GetTypes()
        .Where(type => type.IsEnum || (type.Attributes & (TypeAttributes)0x2000) != 0 || type.IsInterface && type.Namespace == typeof(IPlayerModel).Namespace)
        .Concat([typeof(Cell), typeof(Vector2), typeof(Vector3), typeof(string), typeof(bool), typeof(byte), typeof(double), typeof(int), typeof(long), typeof(float), typeof(ulong)])
        // Excludes helper classes and delegates of the compiler, which are also marked as serializable.
        .Where(type => !type.IsGenericType && !type.IsSubclassOf(typeof(Delegate)) && !type.Name.StartsWith('<'))
        .Distinct().ToDictionary(type => type.FullName!);
}
