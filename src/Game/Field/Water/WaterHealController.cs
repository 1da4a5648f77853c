namespace Qel.Vo;

/// <summary>Pours water onto the field: heals land, plays the effect and saves.</summary>
public sealed class WaterHealController : Component
{
    internal WaterHealAnimator _healAnimator = new();
    internal Func<ParticleDestroyer> waterTapEffectObj = () => WaterVFXParticles.Current.Splash();

    [Inject] internal ICellConverter _cellConverter = null!;
    [Inject] internal SaveListenerBase? _saveListener;

    public WaterHealController() => Object.Add(_healAnimator);

    public void Heal(int waterCount, Cell cell)
    {
        new HealStartedEvent(waterCount).Invoke();
        _healAnimator.PlayHealAnimation(waterCount, cell);
        PlayWaterTapEffect(_cellConverter.CellToWorld(cell));
        _saveListener?.StartSaveProcess(false).Forget();
    }

    public void PlayWaterTapEffect(Vector3 worldPosition)
    {
        // Plays the effect behind things, since a merge pours water where its results have just appeared.
        waterTapEffectObj().PlayAt(worldPosition, EffectWords.Behind).DestroyOnFinish();
    }

    protected override void OnCreated() => _healAnimator.Configurate(_cellConverter);
}
