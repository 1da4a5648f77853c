namespace Qel.Vo.Cheats;

/// <summary>Puts a thing on the nearest free land.</summary>
public sealed class CheatActorStaticPopup : CheatPopupBase
{
    public CheatActorStaticPopup AddActorStaticItem(ActorStaticType type)
    {
        Add(type, core =>
        {
            if (core.GroundLayer.TryFindTilePosForActor(type, default, out var place)) core.ActorsLayer.SpawnNewStaticActor(type, place, SpawnCause.Undefined);
        });
        return this;
    }
}
