namespace Qel.Vo.Data;

[Serializable]
public class StaticEnemyItemData(Cell pos, ActorStaticType objectType) : ActorStaticHealthItemData(pos, objectType)
{
    public override void AddAnimal(AnimalAI animal) { }

    public override void RemoveAnimal(AnimalAI animal) { }

    /// <summary>The points are damage, whatever the name says.</summary>
    public override void ChangeHp(int hpToAdd) { }

    public void UpdateMaxHp() { }
}
