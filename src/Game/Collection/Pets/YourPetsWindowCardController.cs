using Qel.Vo.ItemsBuy;
using static Qel.Vo.UI.YourPetsWindowConstants;

namespace Qel.Vo;

/// <summary>Carries out the actions of the book of birds: sells eggs, and merges birds and eggs.</summary>
public sealed class YourPetsWindowCardController
{
    const float FocusSeconds = .8f;

    [Inject] internal IPlaygroundLayersContainer _core = null!;
    [Inject] internal DragAndDropProcessFactory _dropProcessFactory = null!;
    [Inject] internal DropActionFactory _dropActionFactory = null!;
    [Inject] internal CameraBehaviour _cameraBehaviour = null!;
    DoubleClick _buying;

    public static YourPetsWindowCardType GetYourPetsWindowCardType(Enum type, int count) => (ActorConfigStorage.Instance.GetActorConfig(type)!.IsHaveEvolve, count) switch
    {
        (true, >= BirdsCountFive) => YourPetsWindowCardType.Merge5,
        (true, >= BirdsCountThree) => YourPetsWindowCardType.Merge3,
        _ => YourPetsWindowCardType.Info,
    };

    /// <summary>Everything that the book counts: all birds, and the things on usable land.</summary>
    internal List<Actor> GetCountedActors() => [.. _core.ActorsLayer.StaticActors.Where(ActorIsValid), .. _core.ActorsLayer.DynamicActors];

    public void InitializeController()
    {
        this.On<YourPetsWindowCardInfoEvent>(OnCardInfo);
        this.On<YourPetsWindowCardBuyEvent>(OnCardBuy);
        this.On<YourPetsWindowCardMergeEvent>(OnCardMerge);
    }

    public void ClearController() => EventObserversDisposer.ClearEventObservers(this);

    /// <summary>False for things under clouds, and on dry or dead land.</summary>
    public bool ActorIsValid(ActorStatic actor) => _core.GroundLayer.GetTileData(actor.TilePosition) is { IsUnderClouds: false } tile && tile.IsAlive();

    public void Merge(int count, Enum type)
    {
        if (count == 0) return;
        // Either window may have started the merge.
        UIManager.Instance.Hide<YourPetsWindow>();
        UIManager.Instance.Hide<MergeWindow>();
        if (type is ActorDynamicType) MergeBirds([.. _core.ActorsLayer.DynamicActors.OfType<ActorAnimal>().Where(bird => bird.Data!.CurType.Equals(type)).Take(count)], count);
        else MergeEggs([.. _core.ActorsLayer.StaticActors.Where(egg => egg.Data!.CurType.Equals(type) && ActorIsValid(egg)).Take(count)], count);
    }

    static void OnCardInfo(YourPetsWindowCardInfoEvent e)
    {
        if (e.ActorType is ActorDynamicType bird) UIManager.Instance.Show<AnimalInformationWindow>(new AnimalInformationWindowArgs(bird));
    }

    void OnCardBuy(YourPetsWindowCardBuyEvent e)
    {
        if (e.YourPetsWindowCard is not { Unlocked: true, ShopItemConfig: { } row } card) return;
        if (_buying.IsSecond()) card.PointToPrice();
        else if (ShopItemBuyAction.TryBuy(row, _core, _cameraBehaviour, ShopItemBuyAction.GetRandomStart(_core.GroundLayer))) new YourPetsWindowUpdateEvent().Invoke();
    }

    void OnCardMerge(YourPetsWindowCardMergeEvent e) =>
        UIManager.Instance.Show<UpgradeBirdWindow>(new UpgradeBirdWindowArgs(e.ActorType, e.MergeCount, () => Merge(e.MergeCount, e.ActorType)));

    // Takes only the merged birds out of their houses, so that the others go on sleeping.
    void MergeBirds(List<ActorAnimal> birds, int count)
    {
        if (birds.Count < count) return;
        foreach (var bird in birds)
            foreach (var house in _core.ActorsLayer.StaticActors.OfType<ActorBirdhouse>().Where(house => house.ContainAnimal(bird)).ToList()) house.ReleaseAnimal(bird);
        new AnalyticBirdMergeByPetsWindowEvent($"{birds[0].Data!.CurType}", birds.Count).Invoke();
        var merge = _dropActionFactory.Create<DropActionMergeAnimals>().Configurate(birds[0].WorldPosition);
        merge.AddResourcesWithResult(birds);
        Drop(merge, birds[0]);
    }

    void MergeEggs(List<ActorStatic> eggs, int count)
    {
        if (eggs.Count < count) return;
        var merge = _dropActionFactory.Create<DropActionMergeStatic>();
        merge.Configurate(eggs[0].TilePosition);
        merge.AddResourcesWithResult(eggs);
        Drop(merge, eggs[0]);
    }

    void Drop(DropAction merge, Actor first)
    {
        var process = _dropProcessFactory.Create(first is ActorStatic);
        process.AddPotentialAction(merge);
        process.SetTileDropPossible(true);
        _cameraBehaviour.FocusAtPosition(first.WorldPosition, FocusSeconds, 0);
        process.Drop();
    }
}
