namespace Qel.Vo;

/// <summary>Creates the save record that fits each object type. content/tables/families.tsv chooses the record.</summary>
public static partial class ActorDataCreator
{
    public static ActorItemData GenerateItemData(Enum type) => type switch
    {
        ActorStaticType staticType => GenerateStaticItemData(default, staticType),
        ActorDynamicType dynamicType => GenerateDynamicItemData(dynamicType, default),
        _ => throw new ArgumentOutOfRangeException(nameof(type), $"Unknown type: {type} ({type.GetType().FullName})"),
    };
}
