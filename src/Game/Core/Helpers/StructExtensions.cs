using System.ComponentModel;
using System.Reflection;

namespace Nuvi;

public static class StructExtensions
{
    /// <summary>The text of the member's Description attribute, or else the member's name.</summary>
    public static string GetDescription<T>(this T value) where T : struct, Enum =>
        typeof(T).GetField($"{value}")?.GetCustomAttribute<DescriptionAttribute>()?.Description ?? $"{value}";
}
