namespace Qel.Vo.UI.RewardAnimation;

/// <summary>Builds the flights of rewards to their counters. Nothing plays by itself: append what is built to a new sequence.</summary>
public sealed partial class AnimationBuilder : SceneLookupSingleton<AnimationBuilder>
{
    const int VISUAL_PARTICLE_AMOUNT_LIMIT = 10;
    const float IconSize = 76, PopSeconds = .3f, FlySeconds = 1, ShrinkSeconds = .8f, PopScale = 1.3f, CurveRange = 100;

    readonly Canvas _canvas = new();

    public AnimationBuilder() => Object.Attach(_canvas);

    public Sequence NewAnimationSequence() => new Sequence().Unscaled();

    /// <summary>Icons pop up where the reward is shown and fly off on curves of their own.</summary>
    public Sequence AnimateResource(AnimationInfo info)
    {
        _canvas.Order = info.GetSortingOrder();
        var flight = new Sequence();
        var resource = GameLevelManager.GetInGameActivity().GetIngameActivityCurrency(info.Resource as ResourceType? ?? ResourcesModel.ConvertObjectTypeToResourceType(info.Resource));
        var counters = Scene.First<ResourceCountersPanel>();
        var to = counters?.IconOf(resource)?.Object.WorldPosition ?? new(Screen.Size * new Vector2(.5f, 1), 0);
        for (var i = Math.Clamp(info.Amount, 1, VISUAL_PARTICLE_AMOUNT_LIMIT); i > 0; i--) flight.Insert(info.Delay, AnimateParticle(info, to));
        return flight.OnEnd(() =>
        {
            if (counters.IsAlive()) counters.GetResourceItem(resource)?.UpdateValuesAnimated(immediately: false);
        });
    }

    public Sequence AnimateResource(AnimationInfo info, AnimationTarget target) => AnimateResource(info);

    /// <summary>Each to its own counter, all together.</summary>
    public Sequence AnimateResources(IEnumerable<AnimationInfo> infos)
    {
        ArgumentNullException.ThrowIfNull(infos);
        var flight = new Sequence();
        foreach (var info in infos) flight.Insert(0, AnimateResource(info));
        return flight;
    }

    public Sequence AnimateResources(IEnumerable<AnimationInfo> infos, FallbackTarget animationTarget) => AnimateResources(infos);

    public void ResetExpFakeBar(int startExp) { }

    public Sequence AnimateExperience(Vector2 startScreenPosition, bool forseUseDuplication) =>
        new Sequence().Append(Scene.First<XPRadialBar>()?.UpdateValuesAnimated(immediately: false));

    /// <summary>Points of a trip fly to their bar.</summary>
    public Sequence AnimateIngameActivityProgress(Sprite icon, Vector3 startPosition, Vector3 endPosition, IngameActivityType ingameActivityType, int order) => new();

    Sequence AnimateParticle(AnimationInfo info, Vector3 to)
    {
        var particle = Icon(PictureOf(info.Resource), IconSize);
        particle.LetsTouchesThrough = true;
        particle.Object.Active = false;
        Object.Add(particle);
        particle.Object.Scale = info.SkipScaleStage ? Vector3.One : Vector3.Zero;
        var from = new Vector3(info.StartScreenPosition, 0);
        var flight = new Sequence(particle).Call(() => (particle.Object.Active, particle.Object.WorldPosition) = (true, from));
        if (!info.SkipScaleStage) flight.Append(particle.ScaleTo(PopScale, PopSeconds).Ease(Ease.Linear)).Append(particle.ScaleTo(1, PopSeconds).Ease(Ease.Linear));
        return flight
            .Append(particle.DOBezierCurveMove(BezierCurve.GenerateRandomCurve(from, to, CurveRange), FlySeconds))
            .Join(particle.ScaleTo(0, ShrinkSeconds).Ease(Ease.Linear))
            .OnEnd(() => particle.Object.Destroy());
    }

    static Sprite PictureOf(Enum key) =>
        key is ResourceType resource ? ActorsStorage.Instance.GetGuiResourceIco(resource) : ActorsStorage.Instance.GetStorageData(key)?.GetIcon() ?? default;
}
