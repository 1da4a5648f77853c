namespace Qel.Vo;

/// <summary>Pours water onto the field: heals land, plays the effect and saves.</summary>
public sealed class WaterHealController : Component
{
    const float FollowSeconds = .8f;

    internal WaterHealAnimator _healAnimator = new();
    internal Func<ParticleDestroyer> waterTapEffectObj = () => WaterVFXParticles.Current.Splash();

    [Inject] internal ICellConverter _cellConverter = null!;
    [Inject] internal SaveListenerBase? _saveListener;
    [Inject] internal CameraBehaviour? _camera;

    public WaterHealController() => Object.Add(_healAnimator);

    public void Heal(int waterCount, Cell cell)
    {
        new HealStartedEvent(waterCount).Invoke();
        _healAnimator.PlayHealAnimation(waterCount, cell);
        PlayWaterTapEffect(_cellConverter.CellToWorld(cell));
        _saveListener?.StartSaveProcess(false).Forget();
    }

    /// <summary>Pours water that the player has tapped. The first time that it flies out of view, the view follows it, so that he sees what it does.</summary>
    public void Pour(int waterCount, Cell cell)
    {
        Heal(waterCount, cell);
        if (_camera is not { HeldByLessons: 0 } || _healAnimator.LastPlace is not { } place || _camera.IsInView(place)) return;
        if (PlayerProfile.Instance.TutorialModel.SetTutorCompleted(ContextTutors.FirstWaterOutOfView)) _camera.FocusAtPosition(place, FollowSeconds, 0);
    }

    public void PlayWaterTapEffect(Vector3 worldPosition)
    {
        // Plays the effect behind things, since a merge pours water where its results have just appeared.
        waterTapEffectObj().PlayAt(worldPosition, EffectWords.Behind).DestroyOnFinish();
    }

    protected override void OnCreated() => _healAnimator.Configurate(_cellConverter);
}
