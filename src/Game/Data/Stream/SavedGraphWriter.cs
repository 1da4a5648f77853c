using System.Buffers.Binary;
using System.Collections;
using System.Text;

namespace Qel.Vo.Data;

/// <summary>Writes an object and everything it refers to as an MS-NRBF stream. Shared objects are written once.</summary>
sealed class SavedGraphWriter
{
    const int Library = 2, FirstFree = 3;
    const string GameLibrary = "Game, Version=1.0.0.0, Culture=neutral, PublicKeyToken=null";
    const string PlatformLibrary = "mscorlib, Version=4.0.0.0, Culture=neutral, PublicKeyToken=b77a5c561934e089";

    // Reused by the next save, which needs buffers of the same size.
    [ThreadStatic] static SavedGraphWriter? _last;

    readonly Dictionary<object, int> _ids = new(ReferenceEqualityComparer.Instance);
    readonly Dictionary<string, int> _strings = [];
    readonly Dictionary<(Type Type, int Members), int> _described = [];
    readonly Queue<(int Id, object Value)> _waiting = [];
    byte[] _bytes = new byte[64 << 10];
    int[] _heads = new int[256];
    int _length, _next = FirstFree;

    // The items of a collection, which the stream stores as a separate object.
    sealed record Items(Type Element, IEnumerable Values, int Count);

    // The comparer of a dictionary or set, which the stream also stores as a separate object.
    sealed record Comparer(Type Of);

    internal static byte[] Write(object graph)
    {
        var writer = _last ??= new();
        try
        {
            writer.Byte(0).Number(1).Number(-1).Number(1).Number(0);
            writer.Byte(12).Number(Library).Text(GameLibrary);
            writer._ids[graph] = 1;
            writer.Record(1, graph);
            while (writer._waiting.TryDequeue(out var next)) writer.Record(next.Id, next.Value);
            writer.Byte(11);
            return writer._bytes.AsSpan(0, writer._length).ToArray();
        }
        finally { writer.Forget(); }
    }

    void Forget()
    {
        _ids.Clear();
        _strings.Clear();
        _described.Clear();
        _waiting.Clear();
        Array.Clear(_heads);
        (_length, _next) = (0, FirstFree);
    }

    public void Primitive(bool value) => Byte(value ? (byte)1 : (byte)0);

    public void Primitive(byte value) => Byte(value);

    public void Primitive(int value) => Number(value);

    public void Primitive(float value) => BinaryPrimitives.WriteSingleLittleEndian(Take(4), value);

    public void Primitive(double value) => BinaryPrimitives.WriteDoubleLittleEndian(Take(8), value);

    public void Primitive(long value) => BinaryPrimitives.WriteInt64LittleEndian(Take(8), value);

    public void Primitive(ulong value) => BinaryPrimitives.WriteUInt64LittleEndian(Take(8), value);

    public void Enumeration(SavedType type, int value)
    {
        Head(-Id(), type);
        Number(value);
    }

    public void Value(SavedType type, object value)
    {
        Head(-Id(), type);
        type.Write(value, this);
    }

    /// <summary>Writes strings and values directly, and other objects as references to be written later.</summary>
    public void Object(object? value)
    {
        switch (value)
        {
            case null: Byte(10); break;
            case string text: String(text); break;
            case Enum number: Enumeration(SavedTypes.Of(number.GetType()), Convert.ToInt32(number)); break;
            case ValueType: Value(SavedTypes.Of(value.GetType()), value); break;
            default: Byte(9).Number(IdOf(value)); break;
        }
    }

    void String(string text)
    {
        if (_strings.TryGetValue(text, out var known)) Byte(9).Number(known);
        else Byte(6).Number(_strings[text] = Id()).Text(text);
    }

    int IdOf(object value)
    {
        if (_ids.TryGetValue(value, out var id)) return id;
        _ids[value] = id = Id();
        _waiting.Enqueue((id, value));
        return id;
    }

    void Record(int id, object value)
    {
        var type = value.GetType();
        switch (value)
        {
            case byte[] bytes: Bytes(id, bytes); break;
            case Items items: Whole(id, items); break;
            case Comparer comparer: Describe(id, typeof(GenericComparer<>).MakeGenericType(comparer.Of), 0, static _ => []); break;
            case IList list when type.IsGenericType: List(id, type, list); break;
            case IDictionary map: Map(id, type, map); break;
            case IEnumerable set when type.IsGenericType: Set(id, type, set); break;
            default: Fields(id, value); break;
        }
    }

    void Fields(int id, object value)
    {
        if (value is ISavedPart part) part.BeforeSaving();
        var type = SavedTypes.Of(value.GetType());
        Head(id, type);
        type.Write(value, this);
    }

    // Finds the first object of a class by the class's number in an array. A dictionary would be too slow for thousands of objects.
    void Head(int id, SavedType type)
    {
        if (type.Number >= _heads.Length) Array.Resize(ref _heads, Math.Max(_heads.Length * 2, type.Number + 1));
        ref var first = ref _heads[type.Number];
        if (first != 0)
        {
            Byte(1).Number(id).Number(first);
            return;
        }
        first = id;
        Announce(id, type.Type, type.IsSystem, type.Type.IsEnum ? [("value__", typeof(int))] : [.. type.Members.Select(member => (member.Name, member.Field.FieldType))]);
    }

    void List(int id, Type type, IList list)
    {
        var element = type.GetGenericArguments()[0];
        Describe(id, type, 3, static of => [("_items", of.GetGenericArguments()[0].MakeArrayType()), ("_size", typeof(int)), ("_version", typeof(int))]);
        Byte(9).Number(IdOf(new Items(element, list, list.Count))).Number(list.Count).Number(0);
    }

    void Map(int id, Type type, IDictionary map)
    {
        var pair = typeof(KeyValuePair<,>).MakeGenericType(type.GetGenericArguments());
        Describe(id, type, map.Count == 0 ? 3 : 4, static of =>
            [("Version", typeof(int)), ("Comparer", typeof(object)), ("HashSize", typeof(int)), ("KeyValuePairs", typeof(KeyValuePair<,>).MakeGenericType(of.GetGenericArguments()).MakeArrayType())]);
        Number(0).Byte(9).Number(IdOf(new Comparer(type.GetGenericArguments()[0]))).Number(map.Count);
        if (map.Count > 0) Byte(9).Number(IdOf(new Items(pair, map, map.Count)));
    }

    void Set(int id, Type type, IEnumerable set)
    {
        var (element, count) = (type.GetGenericArguments()[0], set.Cast<object>().Count());
        Describe(id, type, count == 0 ? 3 : 4, static of =>
            [("Version", typeof(int)), ("Comparer", typeof(object)), ("Capacity", typeof(int)), ("Elements", of.GetGenericArguments()[0].MakeArrayType())]);
        Number(0).Byte(9).Number(IdOf(new Comparer(element))).Number(count);
        if (count > 0) Byte(9).Number(IdOf(new Items(element, set, count)));
    }

    void Whole(int id, Items items)
    {
        var element = items.Element;
        if (SavedTypes.Code(element) is not 0 and var code) Byte(15).Number(id).Number(items.Count).Byte(code);
        else if (element == typeof(string)) Byte(17).Number(id).Number(items.Count);
        else if (element.IsInterface) Byte(16).Number(id).Number(items.Count);
        else Announce(Byte(7).Number(id).Byte(0).Number(1).Number(items.Count), element);

        // The enumerator of IDictionary returns DictionaryEntry, which Item can write.
        var all = items.Values is IDictionary map ? map.GetEnumerator() : items.Values.GetEnumerator();
        while (all.MoveNext()) Item(all.Current, element);
    }

    void Item(object? item, Type element)
    {
        switch (item)
        {
            case int number when element == typeof(int): Number(number); break;
            case ulong number when element == typeof(ulong): Primitive(number); break;
            case long number when element == typeof(long): Primitive(number); break;
            case float number when element == typeof(float): Primitive(number); break;
            case double number when element == typeof(double): Primitive(number); break;
            case bool isTrue when element == typeof(bool): Primitive(isTrue); break;
            case DictionaryEntry entry: Pair(element, entry.Key, entry.Value); break;
            default: Object(item); break;
        }
    }

    void Pair(Type type, object key, object? value)
    {
        Describe(-Id(), type, 2, static of => [("key", of.GetGenericArguments()[0]), ("value", of.GetGenericArguments()[1])]);
        Item(key, key.GetType());
        Item(value, type.GetGenericArguments()[1]);
    }

    void Bytes(int id, byte[] bytes)
    {
        Byte(15).Number(id).Number(bytes.Length).Byte(2);
        bytes.CopyTo(Take(bytes.Length));
    }

    // The first object of a class describes the class, and later objects refer to it. Empty sets and dictionaries have one member less.
    void Describe(int id, Type type, int count, Func<Type, IEnumerable<(string Name, Type Type)>> members)
    {
        if (_described.TryGetValue((type, count), out var first))
        {
            Byte(1).Number(id).Number(first);
            return;
        }
        _described[(type, count)] = id;
        Announce(id, type, true, [.. members(type).Take(count)]);
    }

    void Announce(int id, Type type, bool isSystem, (string Name, Type Type)[] list)
    {
        Byte(isSystem ? (byte)4 : (byte)5).Number(id).Text(NameOf(type)).Number(list.Length);
        foreach (var member in list) Text(member.Name);
        foreach (var member in list) Byte((byte)KindOf(member.Type));
        foreach (var member in list) Detail(member.Type);
        if (!isSystem) Number(Library);
    }

    void Announce(SavedGraphWriter at, Type type)
    {
        at.Byte((byte)KindOf(type));
        at.Detail(type);
    }

    void Detail(Type type)
    {
        switch (KindOf(type))
        {
            case SavedKind.Primitive: Byte(SavedTypes.Code(type)); break;
            case SavedKind.PrimitiveArray: Byte(SavedTypes.Code(type.GetElementType()!)); break;
            case SavedKind.SystemClass: Text(NameOf(type)); break;
            case SavedKind.Class: Text(NameOf(type)).Number(Library); break;
        }
    }

    static SavedKind KindOf(Type type)
    {
        if (type == typeof(string)) return SavedKind.String;
        if (SavedTypes.Code(type) != 0) return SavedKind.Primitive;
        if (type == typeof(object) || type.IsInterface) return SavedKind.Object;
        if (!type.IsArray) return IsGames(type) ? SavedKind.Class : SavedKind.SystemClass;
        var element = type.GetElementType()!;
        if (element == typeof(string)) return SavedKind.StringArray;
        if (SavedTypes.Code(element) != 0) return SavedKind.PrimitiveArray;
        return element.IsInterface ? SavedKind.ObjectArray : IsGames(element) ? SavedKind.Class : SavedKind.SystemClass;
    }

    static bool IsGames(Type type) => !type.IsGenericType && type.Assembly == typeof(SavedGraphWriter).Assembly;

    static string NameOf(Type type)
    {
        if (type.IsArray) return NameOf(type.GetElementType()!) + "[]";
        if (!type.IsGenericType) return type.FullName!;
        var arguments = type.GetGenericArguments().Select(argument => $"[{NameOf(argument)}, {(IsGames(argument) ? GameLibrary : PlatformLibrary)}]");
        var name = type.GetGenericTypeDefinition() == typeof(GenericComparer<>) ? "System.Collections.Generic.GenericEqualityComparer`1" : type.GetGenericTypeDefinition().FullName;
        return $"{name}[{string.Join(",", arguments)}]";
    }

    // Only the name of this class is written.
    sealed class GenericComparer<T>;

    int Id() => _next++;

    SavedGraphWriter Byte(byte value)
    {
        Take(1)[0] = value;
        return this;
    }

    SavedGraphWriter Number(int value)
    {
        BinaryPrimitives.WriteInt32LittleEndian(Take(4), value);
        return this;
    }

    SavedGraphWriter Text(string text)
    {
        var length = Encoding.UTF8.GetByteCount(text);
        for (var rest = (uint)length; ; rest >>= 7)
        {
            Byte((byte)(rest < 128 ? rest : rest | 128));
            if (rest < 128) break;
        }
        Encoding.UTF8.GetBytes(text, Take(length));
        return this;
    }

    Span<byte> Take(int count)
    {
        if (_length + count > _bytes.Length) Array.Resize(ref _bytes, Math.Max(_bytes.Length * 2, _length + count));
        _length += count;
        return _bytes.AsSpan(_length - count, count);
    }
}
