namespace Qel.Vo.Cheats;

/// <summary>Lets a bird, or whatever else moves, appear in the middle.</summary>
public sealed class CheatActorDynamicPopup : CheatPopupBase
{
    public CheatActorDynamicPopup AddActorDynamicItem(ActorDynamicType type)
    {
        Add(type, core => core.ActorsLayer.SpawnNewDynamicActor(type, default, isChain: false, isMerge: false));
        return this;
    }
}
