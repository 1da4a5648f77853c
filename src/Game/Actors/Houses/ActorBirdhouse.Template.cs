namespace Qel.Vo;

partial class ActorBirdhouse
{
    readonly ResourceLazyContainer<ProgressBarBirdhouse> _progressCanvasLazy;
    readonly SceneObject _glowEffectObject;
    readonly SleepBirdhouseAnimation _sleepEffectAnimation;
    AnimalAI? _resting;

    internal ActorBirdhouse()
    {
        _queue = new(this, OnAnimalRelease);
        var dreams = new Particles { Effect = ArtEffects.Sleep() }.Put(0, -190);
        _glowEffectObject = new Particles { Effect = ArtEffects.Glow() }.Put(0, -80, .55f).Hidden();
        _sleepEffectAnimation = new() { _zParticles = dreams };
        Build(StaticTemplate(this, [_glowEffectObject, dreams, _progressCanvasLazy = Later(() => new ProgressBarBirdhouse())]).With(_sleepEffectAnimation, new OnTapBirdhouse()));
        // The bar is at the foot of the house, so that both the house and the things behind it can be seen.
        _progressCanvasLazy.Put(0, 24);
    }

    public SceneObject birdHouseEntrance => Object;

    // Updates the displays after the first bird in the queue has changed.
    void OnAnimalSwitch()
    {
        _sleepEffectAnimation.IsActive = _progressCanvasLazy.Object.Active = HaveBirds;
        ShowWaiting();
        UpdateCounter();
        ShowProgress();
    }

    void ShowProgress()
    {
        _progBarAnim?.Kill();
        if (_resting != (_resting = Animals.FirstOrDefault())) Progress.ProgBar.Value = 0;
        if (_resting is not { EnergyHandler: var handler }) return;
        _progBarAnim = Progress.ProgBar.FillTo(1 - handler.SecondsLeft / (float)Math.Max(1, RestSeconds), 1).Ease(Ease.Linear);
        Progress.Timer.Content = LocalizationManager.Instance.Translate("[animal_energy_refill_timer]", GetTimerText(handler));
    }

    void UpdateCounter()
    {
        if (HaveBirds) Progress.AnimalCounter.Content = LocalizationManager.Instance.Translate(AnimalCountTranslateKey, Animals.Count);
    }

    void ShowWaiting() => _glowEffectObject.Active = IsHaveWaitAnimals;

    ProgressBarBirdhouse Progress => field ??= MakeProgress();

    ProgressBarBirdhouse MakeProgress()
    {
        var progress = _progressCanvasLazy.GetResource();
        progress.SpeedUpRefillButton.Click += OnRefillForCrystals;
        return progress;
    }

    void OnRefillForCrystals()
    {
        if (!IsInteractionLocked && HaveBirds) UIManager.Instance.ShowOnce<BirdhouseWindow>(new BirdhouseWindowArgs(this));
    }
}
