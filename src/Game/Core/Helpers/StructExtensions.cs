using System.ComponentModel;
using System.Reflection;

namespace Nuvi;

public static class StructExtensions
{
    /// <summary>What a Description says of this member, or else its name.</summary>
    public static string GetDescription<T>(this T value) where T : struct, Enum =>
        typeof(T).GetField($"{value}")?.GetCustomAttribute<DescriptionAttribute>()?.Description ?? $"{value}";
}
