namespace Qel.Vo.UI.RewardAnimation;

/// <summary>
/// Animates rewards flying to their counters, after the player has received them. Append a flight to a new sequence. It cleans up even when it is cut
/// off.
/// </summary>
public sealed partial class AnimationBuilder : SceneLookupSingleton<AnimationBuilder>
{
    const int VISUAL_PARTICLE_AMOUNT_LIMIT = 10;
    const float PopSeconds = .3f, FlySeconds = 1, ShrinkSeconds = .8f, PopScale = 1.3f, CurveRange = 100, RowSeconds = .06f;
    const float ExperienceScale = .41f, ExperiencePulse = .615f, ExperienceSeconds = .7f, BackOffset = 600;

    /// <summary>A sequence that also runs while the game is paused.</summary>
    public Sequence NewAnimationSequence() => new Sequence().Unscaled();

    /// <summary>Flies to the target that belongs to this reward.</summary>
    public Sequence AnimateResource(AnimationInfo info) => AnimateResources([info]);

    public Sequence AnimateResource(AnimationInfo info, AnimationTarget target)
    {
        var group = new Sequence().Append(Arriving(AnimateParticle(info, target), target).Delay(info.Delay));
        // Delays each picture a little, so that the player can count them.
        for (var i = 1; i < Math.Min(info.Amount, VISUAL_PARTICLE_AMOUNT_LIMIT); i++) group.Insert(0, AnimateParticle(info, target).Delay(info.Delay + i * RowSeconds));
        return group;
    }

    /// <summary>Flies several rewards at the same time, each to its own target.</summary>
    public Sequence AnimateResources(IEnumerable<AnimationInfo> infos)
    {
        ArgumentNullException.ThrowIfNull(infos);
        return Fly([.. infos], info => AnimationTargets.GetTargetSafe(info, _fallbackTarget));
    }

    public Sequence AnimateResources(IEnumerable<AnimationInfo> infos, FallbackTarget animationTarget)
    {
        ArgumentNullException.ThrowIfNull(infos);
        return Fly([.. infos], _ => animationTarget);
    }

    /// <summary>Flies experience to its bar, or to a copy of the bar while that is hidden.</summary>
    public Sequence AnimateExperience(Vector2 startScreenPosition, bool forseUseDuplication)
    {
        var info = new AnimationInfo(ResourceType.CampExp, startScreenPosition);
        _canvas.Order = info.GetSortingOrder();
        var target = AnimationTargets.GetTargetSafe(info, _experienceDuplicate);
        if (forseUseDuplication || target is ExperienceAnimationTarget bar && !(bar.Object.IsAwake && ResourceAnimationTarget.IsVisible(bar))) target = _experienceDuplicate;
        return new Sequence().Append(target.AnimationShow()).Append(Arriving(AnimateExperienceParticle(info, target), target)).Append(target.AnimationHide());
    }

    /// <summary>Sets the copy of the experience bar to the value before the gain.</summary>
    public void ResetExpFakeBar(int startExp) => _experienceDuplicate.SetStartExp(startExp);

    /// <summary>Flies the points of a trip to a position on the screen, where they fade out.</summary>
    public Sequence AnimateIngameActivityProgress(Sprite icon, Vector3 startPosition, Vector3 endPosition, IngameActivityType ingameActivityType, int order)
    {
        _canvas.Order = order;
        var points = InstantiateAnimatedResource(Object, icon, startPosition);
        var glow = VFXStorage.InstantiateIngameActivityProgressGlowVFX(ingameActivityType, points);
        var trail = VFXStorage.InstantiateIngameActivityProgressVFX(ingameActivityType, points);
        var trailGroup = new CanvasGroup();
        trail.Attach(trailGroup);
        SetDefaultFXState(glow, 1, false);
        SetDefaultFXState(trail, .85f, false);
        points.FX.Active = true;
        return new Sequence(points)
            .Append(points.ScaleTo(PopScale, .15f))
            .Call(.15f, () => glow.Active = true)
            .Call(.85f, () => (trail.Active, points.FX.Active) = (true, false))
            .Insert(.85f, points.DOMoveCurvedFromTo(startPosition, endPosition, .9f, CurveRange * 2 * Screen.Scale))
            .Insert(1.75f, points.ScaleTo(.2f, .9f))
            .Insert(2.15f, trailGroup.FadeTo(0, .5f))
            .Insert(2.95f, points.Image.FadeTo(0, .5f))
            .OnEnd(() => points.Object.Destroy());
    }

    public Sequence AnimateParticle(AnimationInfo info, AnimationTarget destination)
    {
        if (info.Resource is ResourceType.CampExp) return AnimateExperienceParticle(info, destination);
        var particle = InstantiateParticle(info);
        var (from, flight) = (new Vector3(info.StartScreenPosition, 0), Awaken(particle, info));
        if (!info.SkipScaleStage) flight.Append(particle.Scale(PopScale, PopSeconds)).Append(particle.Scale(1, PopSeconds));
        return flight
            .Append(particle.DOBezierCurveMove(BezierCurve.GenerateRandomCurve(from, destination.Position, CurveRange * Screen.Scale), FlySeconds).Ease(Ease.InOutSine))
            .Join(particle.Scale(0, ShrinkSeconds).Ease(Ease.InQuad).Delay(FlySeconds - ShrinkSeconds));
    }

    public Sequence AnimateExperienceParticle(AnimationInfo info, AnimationTarget destination)
    {
        var particle = InstantiateParticle(info);
        particle.Object.Scale = new(ExperienceScale);
        var curve = BezierCurve.GenerateRandomCurveWithBackOffset(new(info.StartScreenPosition, 0), destination.Position, CurveRange * Screen.Scale, BackOffset * Screen.Scale);
        return Awaken(particle, info)
            .Append(particle.DOBezierCurveMove(curve, ExperienceSeconds).Ease(Ease.InQuad))
            .Insert(.35f, particle.ScaleTo(ExperiencePulse, .14f))
            .Insert(.59f, particle.ScaleTo(ExperienceScale, .14f));
    }

    /// <summary>Creates a picture that stays hidden until its flight starts.</summary>
    public ActorParticleUi InstantiateParticle(AnimationInfo info)
    {
        var particle = new ActorParticleUi().SetActorImage(info.Resource).Hidden();
        particle.Image.LetsTouchesThrough = true;
        Object.Add(particle);
        if (!info.SkipScaleStage) particle.Object.Scale = default;
        foreach (var path in info.Vfx) InstantiateFX(particle, path, 1, true);
        return particle;
    }

    public AnimatedResource InstantiateAnimatedResource(SceneObject root, Sprite icon, Vector3 position)
    {
        var resource = new AnimatedResource { Image = { Sprite = icon, LetsTouchesThrough = true } };
        root.Add(resource);
        resource.Object.WorldPosition = position;
        return resource;
    }

    public SceneObject InstantiateFX(SceneObject root, string vfx, float defaultScale, bool defaultState)
    {
        var effect = VFXStorage.InstantiateVFX(vfx, root);
        SetDefaultFXState(effect, defaultScale, defaultState);
        return effect;
    }

    /// <summary>Places the effect behind its object.</summary>
    public void SetDefaultFXState(SceneObject flyEffect, float defaultScale, bool defaultState) =>
        (flyEffect.Position, flyEffect.Scale, flyEffect.Index, flyEffect.Active) = (default, new(defaultScale), 0, defaultState);

    protected override void OnCreated() => PersistentObjectRegistry.AddSingle(Object);

    // Updates the target when the first picture arrives, or when the flight is cut off, so that it shows the right value in any case.
    static Sequence Arriving(Sequence first, AnimationTarget target)
    {
        var hasArrived = false;
        target.Flights++;
        return new Sequence().Append(first).Call(Arrive).Wait(target.ArrivalSeconds).OnEnd(Arrive);

        void Arrive()
        {
            if (hasArrived) return;
            hasArrived = true;
            target.Flights--;
            if (target.IsAlive()) target.AnimationIn()?.Unscaled();
        }
    }

    static Sequence Awaken(ActorParticleUi particle, AnimationInfo info) => new Sequence(particle)
        .Call(() =>
        {
            particle.Object.Active = true;
            particle.Object.WorldPosition = new(info.StartScreenPosition, 0);
            if (info.ObjectToDisable is { } shown) TakeOver(particle, shown);
        })
        .OnEnd(() => particle.Object.Destroy());

    // Starts in the size of the picture that it replaces.
    static void TakeOver(ActorParticleUi particle, SceneObject shown)
    {
        particle.Object.Scale *= Width(shown) / Width(particle);
        shown.Active = false;

        static float Width(IPart part) => MathF.Max(1, MathF.Min(part.Object.Rect.WorldArea.Size.X, part.Object.Rect.WorldArea.Size.Y));
    }

    Sequence Fly(AnimationInfo[] infos, Func<AnimationInfo, AnimationTarget> targetOf)
    {
        _canvas.Order = infos.Max(info => info.GetSortingOrder());
        var (targets, show, things, hide) = (Array.ConvertAll(infos, info => targetOf(info)), new Sequence(), new Sequence(), new Sequence());
        foreach (var target in targets.Distinct()) show.Insert(0, target.AnimationShow());
        foreach (var (i, info) in infos.Index()) things.Insert(0, AnimateResource(info, targets[i]));
        foreach (var target in targets.Distinct()) hide.Insert(0, target.AnimationHide());
        return new Sequence().Append(show).Append(things).Append(hide);
    }
}
