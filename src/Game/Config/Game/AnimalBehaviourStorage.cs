namespace Qel.Vo.Configs;

using Key = (int Level, GlobalEnums.BehaviourSequence Sequence, GlobalEnums.BehaviourType Behaviour, GlobalEnums.BehaviourParam Param);

public sealed class AnimalBehaviourStorage : ConfigStorageBase<AnimalBehaviourStorage, AnimalBehaviourParams>
{
    const int EveryLevel = -1;

    static readonly GlobalEnums.BehaviourType[] _moves =
    [
        GlobalEnums.BehaviourType.CollectingMove, GlobalEnums.BehaviourType.ItemDrop, GlobalEnums.BehaviourType.DropForDragInterrupt, GlobalEnums.BehaviourType.DragMove,
        GlobalEnums.BehaviourType.IdleMove, GlobalEnums.BehaviourType.RefillMove, GlobalEnums.BehaviourType.BuildingMove, GlobalEnums.BehaviourType.AttackMove,
    ];

    Dictionary<Key, float> _values = [];

    public override string DefaultConfigFileName => "animal_behaviour";
    public override string OverrideName => "animal_behaviour_override";

    public override void LoadConfigData(ConfigFilesLoadingLocator locator)
    {
        base.LoadConfigData(locator);
        _values = [];
        foreach (var row in Data) _values.TryAdd((row.Level_ID, row.Sequence, row.Behaviour, row.Param), row.Value);
    }

    public override IEnumerable<string> Faults()
    {
        if (Array.Exists(_moves, move => GetParam(EveryLevel, GlobalEnums.BehaviourSequence.Global, move, GlobalEnums.BehaviourParam.Speed) <= 0)
            || Array.Exists(Data, row => row is { Param: GlobalEnums.BehaviourParam.Speed, Value: <= 0 })) yield return "birds never arrive, since a speed is 0 or missing";
        if (GetParam(EveryLevel, GlobalEnums.BehaviourSequence.AutoCollecting, GlobalEnums.BehaviourType.Setting, GlobalEnums.BehaviourParam.Weight) <= 0) yield return "birds never choose to harvest";
    }

    public float GetParam(int levelId, GlobalEnums.BehaviourSequence sequence, GlobalEnums.BehaviourType behaviour, GlobalEnums.BehaviourParam param)
    {
        if (_values.TryGetValue((levelId, sequence, behaviour, param), out var value)
            || _values.TryGetValue((EveryLevel, sequence, behaviour, param), out value)
            || _values.TryGetValue((EveryLevel, GlobalEnums.BehaviourSequence.Global, behaviour, param), out value)) return value;
        Log.Error($"Animal behaviour Sequence: {sequence}, Behaviour: {behaviour}, Param: {param} not found in configs!");
        return -1;
    }

    public float GetParam(GlobalEnums.BehaviourSequence sequence, GlobalEnums.BehaviourType behaviour, GlobalEnums.BehaviourParam param) =>
        GetParam(GameLevelManager.CurLevelID, sequence, behaviour, param);
}
