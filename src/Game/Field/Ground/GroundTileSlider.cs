namespace Qel.Vo;

/// <summary>Shows for a moment how much water a tile has and needs.</summary>
public sealed partial class GroundTileSlider : Component
{
    const float FlashSeconds = 2;

    internal float _speed = 20;
    Text? _text;
    TileData? _lastTileData;

    /// <summary>Created on demand, since most tiles never show a bar.</summary>
    public Slider Slider => field ??= MakeBar();

    public void Configurate(TileData? tileData)
    {
        if (tileData == null) return;
        _lastTileData = tileData;
        if (_text != null) Refresh(tileData);
    }

    /// <summary>Fills the bar from the amount before this healing to the current one.</summary>
    public IEnumerator<Wait> OnHeal(OnHealEvent healEvent)
    {
        var tile = _lastTileData = healEvent.TileData;
        Slider.Object.Active = true;
        Slider.Value = Share(tile, tile.CurEnergy - healEvent.HealCount);
        UpdateText(tile);
        yield return new Sequence(this).Append(Slider.FillTo(Share(tile, tile.CurEnergy), 10 / _speed)).Call(() => Slider.Object.Active = false);
    }

    public void DisplayProgressBar()
    {
        if (_lastTileData != null) Refresh(_lastTileData);
        Slider.Object.Active = true;
        OnTweenComplete();
    }

    public void OnTweenComplete() => Run(HideProgressBar());

    public IEnumerator<Wait> HideProgressBar()
    {
        yield return Wait.Seconds(FlashSeconds);
        Slider.Object.Active = false;
    }

    public void UpdateText(TileData? tileData)
    {
        if (tileData != null) UpdateText(LocalizationManager.Instance.Translate("[pb_healed]", $"{tileData.CurEnergy}", $"{tileData.EnergyLock}"));
    }

    public void UpdateText(string text)
    {
        if (_text != null) _text.Content = text;
    }

    protected override void OnEnabled() => UpdateText(_lastTileData);

    void Refresh(TileData tile)
    {
        Slider.Value = Share(tile, tile.CurEnergy);
        UpdateText(tile);
    }

    static float Share(TileData tile, float energy) => tile.EnergyLock == 0 ? 0 : energy / tile.EnergyLock;
}
