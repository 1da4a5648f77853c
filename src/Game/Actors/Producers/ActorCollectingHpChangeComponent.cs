namespace Qel.Vo;

/// <summary>Shrinks a thing with each harvest, and removes it after the last one.</summary>
public class ActorCollectingHpChangeComponent : ActorComponent
{
    const string HpParam = "collecting_hp";
    const float ShrinkSeconds = .2f, ShrinkShare = .5f;
    private protected const float DestroyAnimDuration = .5f;

    float _scaleStep;
    int _maxHp;

    public IActorHp? ActorHpData => Target.Data as IActorHp;
    public int CurrentHP => ActorHpData?.ActorHp ?? 0;

    internal static void Fit(ActorStatic actor, ActorStaticType type)
    {
        if (ActorConfigStorage.Instance.GetStaticObject(type)?.Params is not { } row || !row.HaveParam(HpParam)) return;
        if (ActorDataCreator.GenerateStaticItemData(default, type) is var record && record is not IActorHp)
        {
            Log.Error($"{type} has {HpParam}, but its record {record?.GetType().Name} keeps none: see content/tables/families.tsv");
            return;
        }
        actor.Object.Attach(row.HaveParam(ActorCollectingHpChangeReplaceComponent.ReplaceActorParam) ? new ActorCollectingHpChangeReplaceComponent() : new ActorCollectingHpChangeComponent());
    }

    public override void InitActor(Actor actor)
    {
        base.InitActor(actor);
        var hp = ActorHpData!;
        _maxHp = actor.GetConfig()!.Params.GetParam(HpParam);
        if (hp.ActorHp == -1) hp.ActorHp = _maxHp;
        _maxHp = Math.Max(_maxHp, hp.ActorHp);
        _scaleStep = Object.Scale.X * ShrinkShare / _maxHp;
        Object.Scale -= new Vector3(_scaleStep * (_maxHp - hp.ActorHp));
        this.On<HarvestEvent>(OnHarvestFinish);
        actor.GroundLayer.InvokePostInit(() =>
        {
            if (this.IsAlive() && CurrentHP < 1) ActorHpEnd(true);
        });
        UpdateBounces(Object.Scale);
    }

    public virtual void ActorHpEnd(bool isInstant)
    {
        if (!Target.IsAlive()) return;
        Target.ActorsLayer.DestroyActor(Target, DestroyAnimDuration);
        Target.ScaleTo(0, DestroyAnimDuration);
    }

    void OnHarvestFinish(HarvestEvent e)
    {
        if (e.HarvestedActor != Target || e.State != HarvestEvent.HarvestState.Completed || ActorHpData is not { } hp) return;
        hp.ActorHp--;
        if (hp.ActorHp < 1)
        {
            ActorHpEnd(false);
            return;
        }
        // Calculated from the remaining health, since a running bounce may have changed the current scale.
        var size = new Vector3(_scaleStep * (_maxHp / ShrinkShare - (_maxHp - hp.ActorHp)));
        Target.ScaleTo(size, ShrinkSeconds);
        UpdateBounces(size);
    }

    void UpdateBounces(Vector3 size) => BaseScaleAnimationComponent.UpdateObjectBaseScale(Object, new(size.X, size.Y));
}
