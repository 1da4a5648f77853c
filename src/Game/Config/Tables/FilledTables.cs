using System.Reflection;

namespace Qel.Vo.Configs;

/// <summary>A snapshot of all tables. A load replaces the lists in their fields, so restoring the fields is enough.</summary>
sealed class FilledTables
{
    const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    readonly List<(IConfigStorage Table, FieldInfo Field, object? Value)> _fields = [];

    internal FilledTables(List<IConfigStorage> tables)
    {
        foreach (var table in tables)
            for (var type = table.GetType(); type != null; type = type.BaseType)
                foreach (var field in type.GetFields(Own)) _fields.Add((table, field, field.GetValue(table)));
    }

    internal void Restore()
    {
        foreach (var (table, field, value) in _fields) field.SetValue(table, value);
    }
}
