namespace Qel.Vo.Data;

[Serializable]
public sealed class CloudItemData(ActorDynamicType objectType, Vector3 curPos) : DynamicItemData(objectType, curPos)
{
    bool _isActive;
    int _lifeSecondsLeft;
    int _secondsToDrop;

    /// <summary>Restarts the lifetime of an idle cloud each time the cloud is placed.</summary>
    public override void Init()
    {
        if (_isActive) return;
        base.Init();
        _lifeSecondsLeft = ActorConfigStorage.Instance.GetDynamicObject(ObjectType)?.Params.GetParam("idle_lifetime") ?? 0;
    }

    public bool IsActive { get => _isActive; set => _isActive = value; }
    public int LifeSecondsLeft { get => _lifeSecondsLeft; set => _lifeSecondsLeft = value; }
    public int SecondsToDrop { get => _secondsToDrop; set => _secondsToDrop = value; }
}
