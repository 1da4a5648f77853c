/*
 * Reports "unlock" with the object's type and level, its cause, and the player's power, experience
 * and progress.
 */
namespace Qel.Vo;

/// <summary>Sent when the player gets an object for the first time.</summary>
public sealed class AnalyticItemUnlockEvent(ActorsOpenedDatabaseItem item, SpawnCause cause) : AnalyticEventBase("unlock")
{
    /// <summary>
    /// An object without a config is logged as an error and reported with level 0, so the event is
    /// still sent.
    /// </summary>
    int Level
    {
        get
        {
            if (ActorConfigStorage.Instance.GetActorConfig(item.CurActorType) is { } row) return row.Level;
            Log.Error($"Actor {item.CurActorType} have no config");
            return 0;
        }
    }

    /// <summary>
    /// An Undefined cause is sent as the text "preset", any other as its enum value.
    /// </summary>
    public override Dictionary<string, object> GetParams() => base.GetParams()
        .With("power", AnalyticEventHelpers.MaxBirdPower).With("exp", PlayerProfile.Instance.ExperienceModel.CurLevelExp)
        .With("unlock_type", cause == SpawnCause.Undefined ? "preset" : cause).With("item_type", item.CurActorType).With("item_lvl", Level)
        .AddCampProgress().AddSpotParams();
}
