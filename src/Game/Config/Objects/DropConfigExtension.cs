namespace Qel.Vo;

public static class DropConfigExtension
{
    public static string GetLocalizedDropName(this DropConfig? dropConfig) => dropConfig?.DropObject switch
    {
        null => "",
        ActorStaticType type => LocalizationManager.Instance.Translate(type.GetObjectName()),
        ActorDynamicType type => LocalizationManager.Instance.Translate(type.GetObjectName()),
        var resource => LocalizationManager.Instance.Translate($"[resources_name_id_{resource:D}]"),
    };
}
