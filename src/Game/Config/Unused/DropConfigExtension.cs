namespace Qel.Vo;

public static class DropConfigExtension
{
    public static string GetLocalizedDropName(this DropConfig? dropConfig) => dropConfig?.DropObject switch
    {
        ActorStaticType type => LocalizationManager.Instance.Translate(type.GetObjectName()),
        ActorDynamicType type => LocalizationManager.Instance.Translate(type.GetObjectName()),
        ResourceType type => ResourcesHelpers.GetLocalizedName(type),
        _ => "",
    };
}
