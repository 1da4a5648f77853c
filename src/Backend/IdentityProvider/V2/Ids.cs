using System.ComponentModel;
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Gaming.IdentityProvider.Contracts.V2
{
    [JsonConverter(typeof(UserIdJsonConverter))]
    [TypeConverter(typeof(UserIdTypeConverter))]
    public readonly record struct UserId(Guid Value) : IComparable<UserId>
    {
        public static UserId Empty => default;

        public static UserId New() => new(Guid.NewGuid());

        public int CompareTo(UserId other) => Value.CompareTo(other.Value);

        public override string ToString() => Value.ToString();
    }

    public sealed class UserIdJsonConverter() : GuidJsonConverter<UserId>(value => new(value), id => id.Value);

    public sealed class UserIdTypeConverter() : GuidTypeConverter<UserId>(value => new(value));

    /// <summary>Reads and writes ids as the text of their GUID.</summary>
    public abstract class GuidJsonConverter<T>(Func<Guid, T> make, Func<T, Guid> valueOf) : JsonConverter<T>
    {
        public override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => make(reader.GetGuid());

        public override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => writer.WriteStringValue(valueOf(value));

        public override T ReadAsPropertyName(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) => make(Guid.Parse(reader.GetString()!));

        public override void WriteAsPropertyName(Utf8JsonWriter writer, T value, JsonSerializerOptions options) => writer.WritePropertyName(valueOf(value).ToString());
    }

    /// <summary>Reads ids from the text of an address or query.</summary>
    public abstract class GuidTypeConverter<T>(Func<Guid, T> make) : TypeConverter
    {
        public override bool CanConvertFrom(ITypeDescriptorContext? context, Type sourceType) => sourceType == typeof(string);

        public override object? ConvertFrom(ITypeDescriptorContext? context, CultureInfo? culture, object value) =>
            value is string text && Guid.TryParse(text, out var id) ? make(id) : base.ConvertFrom(context, culture, value);
    }
}

namespace Gaming.IdentityProvider.Contracts.V2.Events
{
    [JsonConverter(typeof(IdentityEventIdJsonConverter))]
    [TypeConverter(typeof(IdentityEventIdTypeConverter))]
    public readonly record struct IdentityEventId(Guid Value) : IComparable<IdentityEventId>
    {
        public static IdentityEventId Empty => default;

        public static IdentityEventId New() => new(Guid.NewGuid());

        public int CompareTo(IdentityEventId other) => Value.CompareTo(other.Value);

        public override string ToString() => Value.ToString();
    }

    public sealed class IdentityEventIdJsonConverter() : GuidJsonConverter<IdentityEventId>(value => new(value), id => id.Value);

    public sealed class IdentityEventIdTypeConverter() : GuidTypeConverter<IdentityEventId>(value => new(value));
}
