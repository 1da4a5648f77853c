namespace Qel.Vo;

public static class ResourcesHelpers
{
    public static string GetObjectName(ResourceType objectType) => $"[resources_name_id_{objectType:D}]";

    public static string GetLocalizedName(ResourceType objectType) => LocalizationManager.Instance.Translate(GetObjectName(objectType));
}
