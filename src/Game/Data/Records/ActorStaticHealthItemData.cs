namespace Qel.Vo.Data;

[Serializable]
public abstract class ActorStaticHealthItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    protected int _curHp;
    protected int _maxHp;
    protected List<ulong> _actorIds = [];
    public float _progBarProgress;
    bool _isActionCompleted;

    public int CurrentHp => _curHp;
    public int MaxHp => _maxHp;
    public List<ulong> AnimalIdList => _actorIds;
    public bool IsActionCompleted { get => _isActionCompleted; set => _isActionCompleted = value; }
    public StaticActorConfig? Config => ActorConfigStorage.Instance.GetStaticObject(ObjectType);

    public override void Init()
    {
        base.Init();
        InitHealth();
    }

    public virtual void InitHealth() => _maxHp = Config?.Params.GetParam("actor_hp") ?? 0;

    public abstract void AddAnimal(AnimalAI animal);

    public abstract void RemoveAnimal(AnimalAI animal);

    public abstract void ChangeHp(int hpToAdd);

    public bool ContainsAnimal(AnimalAI animal) => animal.Actor.Data is { Id: var id } && _actorIds.Contains(id);
}
