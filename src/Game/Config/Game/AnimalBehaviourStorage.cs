namespace Qel.Vo.Configs;

public sealed class AnimalBehaviourStorage : ConfigStorageBase<AnimalBehaviourStorage, AnimalBehaviourParams>
{
    public override string DefaultConfigFileName => "animal_behaviour";
    public override string OverrideName => "animal_behaviour_override";

    public float GetParam(int levelId, GlobalEnums.BehaviourSequence sequence, GlobalEnums.BehaviourType behaviour, GlobalEnums.BehaviourParam param) => default;

    public float GetParam(GlobalEnums.BehaviourSequence sequence, GlobalEnums.BehaviourType behaviour, GlobalEnums.BehaviourParam param) =>
        GetParam(GameLevelManager.CurLevelID, sequence, behaviour, param);
}
