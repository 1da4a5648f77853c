namespace Qel.Vo;

[Serializable]
public sealed class StaticExtraResourceItemData(Cell pos, ActorStaticType type = ActorStaticType.ExtraResource) : StaticItemData(pos, type), IActorContainerInfo
{
    public int Count;
    public ResourceType ResourceType = ResourceType.Coin;

    public string Name => ResourceType == ResourceType.Energy ? "[energy_title]" : Text("name") ?? "no name";
    public string Description => ResourceType == ResourceType.Energy ? ActorStaticType.Energy.GetObjectDescription() : Text("description") ?? "no description";

    string? Text(string what) => ResourceType switch
    {
        ResourceType.Coin or ResourceType.MadagascarCoin or ResourceType.AtlantisCoin => $"[extra_coins_{what}]",
        ResourceType.Stone or ResourceType.MadagascarStone or ResourceType.AtlantisStone => $"[extra_stones_{what}]",
        _ => null,
    };
}
