namespace Qel.Vo.Data;

[Serializable]
public sealed class DynamicEnemyItemData(ActorDynamicType objectType, Vector3 curPos) : DynamicItemData(objectType, curPos), IActorHp
{
    int _startHp;
    int _curHp;

    public override void Init()
    {
        base.Init();
        if (_startHp == 0) _startHp = _curHp = ActorConfigStorage.Instance.GetDynamicObject(ObjectType)?.Params.GetParam("actor_hp") ?? 0;
    }

    public int ActorHp { get => _curHp; set => _curHp = value; }
    public float HpPercents => _startHp == 0 ? 0 : (float)_curHp / _startHp;
}
