namespace Qel.Vo;

/// <summary>Gives closed zones the things that they need when the player brings them home from a trip.</summary>
public sealed class ZoneAutoclaimRewardModule : Component
{
    const float StartRadius = 1, LookSeconds = .8f;

    readonly SceneObjectStackPool<ZoneUnlockActorParticle> _unlockActorPaticlesPool = new();
    readonly HashSet<CloudTilesGroup> _zonesToClaim = [];

    [Inject] internal CampCloudsModule _cloudsModule = null!;
    [Inject] internal CameraBehaviour _cameraBehaviour = null!;
    [Inject] internal TutorialManager _tutorialManager = null!;
    [Inject] internal TutorialsFactory _tutorialsFactory = null!;

    static CampModel Camp => PlayerProfile.Instance.CampModel;

    /// <summary>Takes all things off a map that some zone in the camp still needs. Things that are not needed after all come back to the camp in bubbles.</summary>
    public static void TransformFieldTotemsToReward(MapData currentMapData)
    {
        var zones = ZonesConfigStorage.Instance;
        var wanted = zones.GetActorsNeededForZones().Where(type => zones.GetMaxRequiredTotemsCount(type) > Camp.GetCollectedAreaActorCount(type)).ToHashSet();
        var things = currentMapData.StaticObjects;
        for (var i = things.Count - 1; i >= 0; i--)
        {
            if (!wanted.Contains(things[i].ObjectType)) continue;
            Camp.UnclaimedBubbleRewards.AddUnclaimed(things[i]);
            things.RemoveAt(i);
        }
    }

    public static IngameActivityType GetIngameActivityByTotem(ActorStaticType type) => ActorConfigStorage.Instance.GetActorConfig(type)?.IngameActivityType ?? IngameActivityType.None;

    /// <summary>Takes the things that zones need out of the list and hands them in.</summary>
    public void CalculateRewardsToClaim(List<ActorItemData> actorItemDatas)
    {
        foreach (var zone in GetZonesWithActors())
            while (zone.UnlockAreaContainer is { IsNeedActor: true, TargetActor: var wanted } && actorItemDatas.FindIndex(item => item.IsCurType(wanted)) is >= 0 and var place)
            {
                _zonesToClaim.Add(zone);
                actorItemDatas.RemoveAt(place);
                Camp.AddActorToArea(zone.GroupId);
                Camp.AddCollectedAreaActor(wanted, 1);
                zone.UpdateUnlockStatus();
            }
    }

    /// <summary>Shows the things flying to their zones. False when no zone was given anything.</summary>
    public bool TryApplyClaim()
    {
        var hadAny = _zonesToClaim.Count > 0;
        foreach (var zone in _zonesToClaim) Fly(zone.UnlockAreaContainer!);
        if (hadAny) _cameraBehaviour.FocusAtPosition(_zonesToClaim.First().UnlockAreaContainer!.Object.WorldPosition, LookSeconds, 0);
        _zonesToClaim.Clear();
        return hadAny;
    }

    public List<CloudTilesGroup> GetZonesWithActors() =>
    [
        .. _cloudsModule.AllZones.Select(zone => _cloudsModule.GetGroup(zone)!).Where(zone => zone.UnlockAreaContainer is { IsNeedActor: true })
            .OrderBy(zone => ZonesConfigStorage.Instance.GetTargetActorsCount(zone.GroupId)),
    ];

    protected override void OnCreated() => _unlockActorPaticlesPool.InitPool(() => new ZoneUnlockActorParticle().Object, Object);

    void Fly(UnlockAreaContainer sign)
    {
        var particle = _unlockActorPaticlesPool.GetNext();
        var from = MathUtil.GetRandomPointOnCircle(_cameraBehaviour.Camera.ToWorld(ScreenHelper.ScreenCenter), StartRadius);
        var target = sign.Object.WorldPosition;
        particle.OnScalesUp += Explain;
        particle.AnimateTo(sign.TargetActor, new(from.X, from.Y), new(target.X, target.Y), () =>
        {
            particle.OnScalesUp -= Explain;
            _unlockActorPaticlesPool.Return(particle);
        });

        void Explain()
        {
            if (PlayerProfile.Instance.TutorialModel.IsContextTutorDone(ContextTutors.FirstTotemExchangeAuto) || _tutorialManager.IsTaught(ContextTutors.FirstTotemExchangeAuto)) return;
            var lesson = (FirstTotemAutoExchangeTutor)_tutorialsFactory.GetContextTutorial(ContextTutors.FirstTotemExchangeAuto)!;
            lesson.SetTargetButton(sign);
            _tutorialManager.StartTutorial(lesson);
        }
    }
}
