namespace Qel.Vo;

/// <summary>Waters the land around it at intervals.</summary>
public sealed partial class ActorStaticWaterGenerator : ActorStatic
{
    internal Func<ParticleDestroyer>? _waterSpawnFXTemplate;
    internal SceneObject _waterSpawnFXPosition;
    internal Slider _progressBar;
    float _activationTimer;

    [Inject] internal WaterHealController? _waterHealController;

    WaterGeneratorItemData Generator => (WaterGeneratorItemData)Data!;

    public override void Configurate(ActorItemData data)
    {
        base.Configurate(data);
        this.WhenLevelStands(InitActor);
        _progressBar.Object.Active = false;
        this.On<TimeTickEvent>(OnSecondTick);
    }

    public void InitActor()
    {
        _activationTimer = Products.AtLeastASecond(this.Param("activation_timer"));
        if (Generator.CurrentTimer <= float.Epsilon) Generator.CurrentTimer = _activationTimer;
    }

    public void OnSecondTick(TimeTickEvent e)
    {
        if (!GroundLayer.IsConfigurated) return;
        var isAlive = GroundLayer.IsLandAlive(TilePosition);
        _progressBar.Object.Active = isAlive;
        if (!isAlive) return;
        Generator.CurrentTimer -= e.SecondsPast;
        if (Generator.CurrentTimer <= 0)
        {
            TrySpawnWater(this.Param("water_amount"));
            Generator.CurrentTimer = _activationTimer;
            _progressBar.Value = 0;
        }
        Tween.KillAll(_progressBar);
        _progressBar.FillTo(1 - Generator.CurrentTimer / _activationTimer, 1).Ease(Ease.Linear);
    }

    public void TrySpawnWater(int waterCount)
    {
        AudioManager.Instance?.AudioSoundModule.PlayCampEffect(GlobalEnums.OneShotSoundType.HydrantActivation, single: true);
        _waterSpawnFXTemplate?.Invoke().PlayAt(_waterSpawnFXPosition.WorldPosition).DestroyOnFinish();
        _waterHealController?.Heal(waterCount, TilePosition);
    }
}
