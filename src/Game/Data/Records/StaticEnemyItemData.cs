namespace Qel.Vo.Data;

[Serializable]
public class StaticEnemyItemData(Cell pos, ActorStaticType objectType) : ActorStaticHealthItemData(pos, objectType)
{
    public override void InitHealth()
    {
        base.InitHealth();
        UpdateMaxHp();
    }

    public override void AddAnimal(AnimalAI animal)
    {
        if (animal.Actor.Data is not AnimalItemData data) return;
        data.IsAttacking = true;
        _actorIds.Add(data.Id);
    }

    public override void RemoveAnimal(AnimalAI animal)
    {
        if (animal.Actor.Data is not AnimalItemData data) return;
        data.IsAttacking = false;
        _actorIds.Remove(data.Id);
    }

    /// <summary>Subtracts the given points, despite the method's name.</summary>
    public override void ChangeHp(int hpToAdd)
    {
        _curHp -= hpToAdd;
        if (_curHp >= 1) return;
        _curHp = 0;
        IsActionCompleted = true;
    }

    public void UpdateMaxHp()
    {
        if (_curHp < 1 && !IsActionCompleted) _curHp = _maxHp;
    }
}
