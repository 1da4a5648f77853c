namespace Qel.Vo.AI;

using static GlobalEnums;

/// <summary>Reads the numbers of one behaviour sequence for the current place. The camp and trips share theirs.</summary>
readonly struct BehaviourNumbers(AnimalBehaviourStorage storage, BehaviourSequence sequence)
{
    readonly int _levelId = GameLevelManager.IsCampOrInGameActivity() ? GameLevelManager.CampLevelID : GameLevelManager.CurLevelID;

    /// <summary>The weight of the sequence in the random choice.</summary>
    internal float Weight => Get(BehaviourType.Setting, BehaviourParam.Weight);

    internal float Speed(BehaviourType type) => Get(type, BehaviourParam.Speed);

    internal float Offset(BehaviourType type) => Get(type, BehaviourParam.TileOffset);

    internal float Duration(BehaviourType type) => Get(type, BehaviourParam.Duration);

    internal float Amplitude(BehaviourType type) => Get(type, BehaviourParam.Amplitude);

    float Get(BehaviourType type, BehaviourParam param) => storage.GetParam(_levelId, sequence, type, param);
}
