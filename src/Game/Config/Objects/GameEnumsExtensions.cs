namespace Qel.Vo;

/// <summary>Text keys and other facts that follow from a type alone.</summary>
public static class GameEnumsExtensions
{
    public static string GetObjectName(this ActorStaticType type) => $"[object_name_id_{(int)type}]";

    public static string GetObjectName(this ActorDynamicType type) => IsAnimal(type) ? $"[animal_name_id_{(int)type}]" : GetDynamicName(type);

    public static string GetObjectDescription(this ActorStaticType type) => $"[info_on_click_static_object_id_{(int)type}]";

    public static string GetObjectDescription(this ActorDynamicType type) => IsAnimal(type) ? "" : $"[info_on_click_dynamic_object_id_{(int)type}]";

    public static string GetDynamicName(this ActorDynamicType type) => $"[dynamic_object_id_{(int)type}]";

    public static string GetEnergyInfo(this ActorDynamicType type) => "[animal_stamina_info]";

    public static string GetMoreInfo(this ActorStaticType type) =>
        (ActorConfigStorage.Instance.GetStaticObject(type) ?? throw WithoutRow(type)).Activation_1.ToString(CultureInfo.InvariantCulture);

    public static string GetEventName(this IngameActivityType type) => $"[ingame_activity_event_name_{(int)type}]";

    public static string GetEventDescription(this IngameActivityType type) => $"[ingame_activity_event_description_{(int)type}]";

    public static string GetEventStateLockMessage(this IngameActivityType type) => $"[ingame_activity_event_{(int)type}_state_message_lock]";

    public static string GetIngameAcitvityEndCompleteText(this IngameActivityType type) => $"[ingame_activity_end_complete_{(int)type}]";

    public static string GetIngameAcitvityEndNotCompleteText(this IngameActivityType type) => $"[ingame_activity_end_not_complete_{(int)type}]";

    public static string GetIconUIName(this IconUIType type) => $"[icon_ui_name_{type}]";

    /// <summary>The name of a resource as used inside other text keys.</summary>
    public static string GetTypeStringKey(this ResourceType type) => type switch
    {
        ResourceType.Coin or ResourceType.MadagascarCoin or ResourceType.AtlantisCoin => "coins",
        ResourceType.Stone or ResourceType.MadagascarStone or ResourceType.AtlantisStone => "stones",
        ResourceType.Crystal => "crystals",
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
    };

    public static ActorStaticType GetNestType(this ActorStaticType egg) => egg switch
    {
        ActorStaticType.chicken_egg1 => ActorStaticType.Chicken_nest,
        ActorStaticType.goose_egg1 => ActorStaticType.Goose_nest,
        ActorStaticType.turkey_egg1 => ActorStaticType.Turkey_nest,
        ActorStaticType.Egg_4 => ActorStaticType.Duck_nest,
        ActorStaticType.Pheasant_egg => ActorStaticType.Pheasant_nest,
        ActorStaticType.Drake_egg => ActorStaticType.Drake_nest,
        ActorStaticType.Cardinal_egg => ActorStaticType.Cardinal_nest,
        ActorStaticType.Crow_egg => ActorStaticType.Crow_nest,
        ActorStaticType.Dove_egg => ActorStaticType.Dove_nest,
        ActorStaticType.California_crested_quail_egg => ActorStaticType.California_nest,
        ActorStaticType.Blue_jay_egg => ActorStaticType.BlueJay_nest,
        ActorStaticType.Flamingo_egg => ActorStaticType.Flamingo_nest,
        ActorStaticType.Frigata_egg => ActorStaticType.Fregata_nest,
        ActorStaticType.Gull_egg => ActorStaticType.Gull_nest,
        ActorStaticType.Hornbill_egg => ActorStaticType.Hornbill_nest,
        ActorStaticType.Hummingbird_egg => ActorStaticType.Hummingbird_nest,
        ActorStaticType.Owl_egg => ActorStaticType.Owl_nest,
        ActorStaticType.Parrot_egg => ActorStaticType.Parrot_nest,
        ActorStaticType.Pelican_egg => ActorStaticType.Pelican_nest,
        ActorStaticType.Penguin_egg => ActorStaticType.Penguin_nest,
        ActorStaticType.Puffin_egg => ActorStaticType.Puffin_nest,
        ActorStaticType.Swallow_egg => ActorStaticType.Swallow_nest,
        ActorStaticType.Swan_egg => ActorStaticType.Swan_nest,
        ActorStaticType.Vulture_egg => ActorStaticType.Vulture_nest,
        ActorStaticType.ATL_Egg_bird_metal => ActorStaticType.ATL_bird_metal_nest,
        ActorStaticType.ATL_Egg_booby => ActorStaticType.ATL_booby_nest,
        ActorStaticType.ATL_Egg_dodo => ActorStaticType.ATL_dodo_nest,
        ActorStaticType.ATL_Egg_kookaburra => ActorStaticType.ATL_kookaburra_nest,
        ActorStaticType.ATL_Egg_seahorse => ActorStaticType.ATL_seahorse_nest,
        _ => ActorStaticType.Random_nest,
    };

    /// <summary>Compares the numbers only: 5 of one enum equals 5 of any other.</summary>
    public static bool IsEquals(this ActorStaticType type, Enum other) => (int)type == Convert.ToInt32(other, CultureInfo.InvariantCulture);

    /// <summary>Compares the numbers only: 5 of one enum equals 5 of any other.</summary>
    public static bool IsEquals(this ActorDynamicType type, Enum other) => (int)type == Convert.ToInt32(other, CultureInfo.InvariantCulture);

    static bool IsAnimal(ActorDynamicType type) =>
        (ActorConfigStorage.Instance.GetDynamicObject(type) ?? throw WithoutRow(type)).Subtype != DynamicActorConfig.DynamicActorSubtype.None;

    static ArgumentException WithoutRow(Enum type) => new($"{type} has no row in the tables of objects", nameof(type));
}
