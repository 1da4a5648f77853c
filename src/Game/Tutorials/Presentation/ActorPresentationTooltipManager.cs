using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>Explains the new thing of a camp zone when its land has come alive, once per player.</summary>
public sealed class ActorPresentationTooltipManager : IDisposable
{
    static readonly Dictionary<int, ActorPresentationTooltipData> _zoneActors = new()
    {
        [10] = new(Stone_2, 52), [11] = new(Hill_4, 53), [22] = new(Dead_tree_1, 54), [6] = new(DragonTrees_4, 55), [8] = new(Puddle_4, 56),
        [12] = new(Mushrooms_4, 57), [30] = new(herbal_stone_2, 58), [23] = new(Flower_bushes_2, 59), [42] = new(MushroomLog_2, 60), [32] = new(BBQ_grill_2, 61),
        [26] = new(Log_3, 62), [28] = new(Mushroom_bushes_3, 63), [44] = new(Weather_hill, 64), [40] = new(Mushrooms_2_5, 65), [50] = new(Dark_tree_4, 66),
    };

    [Inject] internal TutorialManager _tutorialManager = null!;
    [Inject] internal TutorialsFactory _tutorialsFactory = null!;
    [Inject] internal IPlaygroundLayersContainer _layers = null!;

    static TutorialModel TutorialModel => PlayerProfile.Instance.TutorialModel;

    public void Configurate()
    {
        Dispose();
        this.On<OnHealEvent>(OnLandHeal);
    }

    public void Dispose() => EventObserversDisposer.ClearEventObservers(this);

    public void OnLandHeal(OnHealEvent e)
    {
        if (!e.IsFullHeal || !_zoneActors.TryGetValue(e.TileData.TileGroup, out var presented)) return;
        if (_layers.ActorsLayer.GetStaticActorAt(e.TileData.position) is not { StaticData: { } data } actor || data.ObjectType != presented.TargetActor) return;
        if (TutorialModel.FirstActorSpawnedTutor.Contains(data.ObjectType)) return;
        TutorialModel.FirstActorSpawnedTutor.Add(data.ObjectType);
        var tutorial = _tutorialsFactory.CreateTutorialInstance<ActorPresentationTutorial>();
        (tutorial.actorStatic, tutorial.tutorialDialogId) = (actor, presented.DialogId);
        _tutorialManager.StartTutorial(tutorial);
    }
}
