namespace Qel.Vo.Data;

[Serializable]
public sealed class ResourceStorageItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    public int TimeRemainBeforeSpawn = -3;
    ActorStaticType _objectToSpawn;
    int _objectGetTimer;
    ResourceType _resourceType;

    /// <summary>Reads the produced resource from the tables at each placement, so that saves follow changed tables.</summary>
    public override void Init()
    {
        base.Init();
        _objectToSpawn = DropConfigStorage.Instance.GetDrop(GlobalEnums.EventType.tap, (int)ObjectType)?.StaticDrop ?? 0;
        _objectGetTimer = ActorConfigStorage.Instance.GetStaticObject(ObjectType)?.Params.GetParam(StaticActorConfig.ObjectGetTimerParam) ?? 0;
        _resourceType = ResourceTools.ConvertObjectTypeToResourceType(_objectToSpawn);
    }

    public ActorStaticType ObjectToSpawn => _objectToSpawn;
    public int ObjectGetTimer => _objectGetTimer;
    public ResourceType ResourceType => _resourceType;
    public int BonusToMaxResource => ActorConfigStorage.Instance.GetStaticObject(ObjectType)?.Params.GetParam(StaticActorConfig.StorageParam) ?? 0;
    public bool IsWaitingForTap => TimeRemainBeforeSpawn < 1;

    public void TickSeconds(int seconds) => TimeRemainBeforeSpawn = Math.Max(TimeRemainBeforeSpawn - seconds, 0);

    public void ResetSpawnTimer() => TimeRemainBeforeSpawn = _objectGetTimer;
}
