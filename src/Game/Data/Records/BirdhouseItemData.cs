namespace Qel.Vo.Data;

[Serializable]
public sealed class BirdhouseItemData(Cell pos, ActorStaticType objectType) : StaticItemData(pos, objectType)
{
    List<ulong> _animalIds = [];
    List<ulong> _animalRecreationsIds = [];

    public override void Init()
    {
        base.Init();
        _animalIds ??= [];
        _animalRecreationsIds ??= [];
    }

    public List<ulong> AnimalIds => _animalIds;
    public List<ulong> AnimalRecreationsIds => _animalRecreationsIds;
}
