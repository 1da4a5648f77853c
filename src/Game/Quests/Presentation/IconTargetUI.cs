namespace Qel.Vo.UI;

/// <summary>The picture of a button that is new to the player.</summary>
public sealed class IconTargetUI : Component
{
    const float Size = 180, EffectFadeTime = .2f, Nothing = -2;

    readonly Dictionary<IconUIType, Picture> _icons = new()
    {
        [IconUIType.animal_manager] = Icon(Art.duck_3, Size), [IconUIType.mini_game] = Icon(Art.icon_wheel, Size), [IconUIType.play_level] = Icon(Art.icon_level, Size),
        [IconUIType.shop_manager] = Icon(Art.icon_shop, Size), [IconUIType.auto_merge] = Icon(Art.icon_merge, Size),
    };
    readonly Particles _effect = new Particles { Effect = ArtEffects.Glow() }.Hidden();
    readonly CanvasGroup _effectGroup = new();
    readonly Vector3 _startScale = Vector3.One;
    float _playDelay = Nothing, _stopDelay = Nothing;

    public IconTargetUI() => Build(Layers([_effect.With(_effectGroup), .. _icons.Values]).Size(Size, Size));

    public void SetIcon(IconUIType iconType)
    {
        Object.Scale = _startScale;
        foreach (var icon in _icons.Values) icon.Object.Active = false;
        _icons[iconType].Object.Active = true;
    }

    /// <summary>Asleep, it does so when it wakes.</summary>
    public void PlayEffect(float delay)
    {
        if (Object.IsAwake) Run(Play(delay));
        else _playDelay = delay;
    }

    public void StopEffect(float delay)
    {
        if (Object.IsAwake) Run(Stop(delay));
        else _stopDelay = delay;
    }

    protected override void OnEnabled()
    {
        if (_playDelay >= 0) Run(Play(_playDelay));
        if (_stopDelay >= 0) Run(Stop(_stopDelay));
        (_playDelay, _stopDelay) = (Nothing, Nothing);
    }

    IEnumerator<Wait> Play(float delay)
    {
        yield return Wait.RealSeconds(delay);
        (_effectGroup.Alpha, _effect.Object.Active) = (1, true);
    }

    IEnumerator<Wait> Stop(float delay)
    {
        yield return Wait.RealSeconds(delay);
        yield return _effectGroup.FadeTo(0, EffectFadeTime).Unscaled();
        _effect.Object.Active = false;
    }
}
