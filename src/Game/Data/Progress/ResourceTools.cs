namespace Qel.Vo.Common.Data;

public static class ResourceTools
{
    public static ResourceType ConvertObjectTypeToResourceType(Enum? actorType) => default;
}
