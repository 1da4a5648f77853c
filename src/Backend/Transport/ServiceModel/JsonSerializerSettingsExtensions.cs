/*
 * Sets up the JSON format in place and returns the same options for chaining. Call it before their
 * first use, after which they are read-only.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Gaming.ServiceModel.Serialization;

public static class JsonSerializerSettingsExtensions
{
    /// <summary>The options with which the services exchange contracts, operations and permissions.</summary>
    public static JsonSerializerOptions ConfigureForServiceModel(this JsonSerializerOptions settings)
    {
        settings.PropertyNamingPolicy = settings.DictionaryKeyPolicy = JsonNamingPolicy.CamelCase;
        settings.PropertyNameCaseInsensitive = true;
        // Lets the type discriminator of an Operation follow its other members.
        settings.AllowOutOfOrderMetadataProperties = true;
        settings.Converters.Add(new JsonStringEnumConverter(JsonNamingPolicy.CamelCase));
        return settings;
    }
}
