using System.Collections;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Qel.Vo.Data;

/// <summary>Converts objects to and from JSON, the format of the oldest saves. Members missing in the text keep their defaults.</summary>
static class SavedJson
{
    internal static string Write(object value) => ToNode(value)!.ToJsonString();

    internal static T? Read<T>(string text) where T : class => FromNode(JsonNode.Parse(text), typeof(T)) as T;

    static JsonNode? ToNode(object? value) => value switch
    {
        null => null,
        string or bool or int or long or ulong or float or double or byte[] => JsonSerializer.SerializeToNode(value, value.GetType()),
        Enum number => Convert.ToInt32(number),
        IList list => new JsonArray([.. list.Cast<object?>().Select(ToNode)]),
        IEnumerable => null,
        _ => new JsonObject(SavedTypes.Of(value.GetType()).Members.Where(member => !member.Name.Contains('+')).Select(member => KeyValuePair.Create(member.Name, ToNode(member.Field.GetValue(value))))),
    };

    static object? FromNode(JsonNode? node, Type type)
    {
        if (node == null) return null;
        if (type.IsEnum) return Enum.ToObject(type, node.GetValue<int>());
        if (type == typeof(string) || type == typeof(byte[]) || SavedTypes.Code(type) != 0) return node.Deserialize(type);
        if (type.IsInterface || type.IsAbstract) return null;
        if (node is JsonArray items)
        {
            if (Activator.CreateInstance(type) is not IList list) return null;
            foreach (var item in items) if (FromNode(item, type.GetGenericArguments()[0]) is { } read) list.Add(read);
            return list;
        }
        var plan = SavedTypes.Of(type);
        var made = plan.Make();
        foreach (var (name, value) in node.AsObject())
            if (plan.Find(name) is { } field && FromNode(value, field.FieldType) is { } read) field.SetValue(made, read);
        return made;
    }
}
