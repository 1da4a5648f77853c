namespace Qel.Vo.Data;

[Serializable]
public sealed class DynamicEnemyItemData(ActorDynamicType objectType, Vector3 curPos) : DynamicItemData(objectType, curPos), IActorHp
{
    int _startHp;
    int _curHp;

    public int ActorHp { get => _curHp; set => _curHp = value; }
    public float HpPercents => (float)_curHp / _startHp;
}
