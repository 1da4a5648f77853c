namespace Qel.Vo.UI;

/// <summary>The picture of a button that is new to the player.</summary>
public sealed class IconTargetUI : Component
{
    const float Size = 180;

    readonly Dictionary<IconUIType, Picture> _icons = new()
    {
        [IconUIType.animal_manager] = Icon(Art.duck_3, Size), [IconUIType.mini_game] = Icon(Art.icon_wheel, Size), [IconUIType.play_level] = Icon(Art.icon_level, Size),
        [IconUIType.shop_manager] = Icon(Art.icon_shop, Size), [IconUIType.auto_merge] = Icon(Art.icon_merge, Size),
    };
    readonly Particles _effect = new Particles { Effect = ArtEffects.Glow() }.Hidden();

    public IconTargetUI() => Build(Layers([_effect, .. _icons.Values]).Size(Size, Size));

    public void SetIcon(IconUIType iconType)
    {
        Object.Scale = Vector3.One;
        foreach (var icon in _icons.Values) icon.Object.Active = false;
        _icons[iconType].Object.Active = true;
    }

    public void PlayEffect(float delay) => Run(Play(delay));

    IEnumerator<Wait> Play(float delay)
    {
        yield return Wait.RealSeconds(delay);
        _effect.Object.Active = true;
    }
}
