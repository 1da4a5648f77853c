namespace Qel.Vo.UI;

/// <summary>The large picture of a new button.</summary>
public sealed class IconTargetUI : ShiningPicture
{
    const float Size = 180;

    readonly Dictionary<IconUIType, Picture> _icons = new()
    {
        [IconUIType.animal_manager] = Icon(Art.duck_3, Size), [IconUIType.mini_game] = Icon(Art.icon_wheel, Size), [IconUIType.play_level] = Icon(Art.icon_level, Size),
        [IconUIType.shop_manager] = Icon(Art.icon_shop, Size), [IconUIType.auto_merge] = Icon(Art.icon_merge, Size),
    };
    readonly Vector3 _startScale = Vector3.One;

    public IconTargetUI() : base(ArtEffects.Glow()) => Build(Layers([Light, .. _icons.Values]).Size(Size, Size));

    public void SetIcon(IconUIType iconType)
    {
        Object.Scale = _startScale;
        foreach (var icon in _icons.Values) icon.Object.Active = false;
        _icons[iconType].Object.Active = true;
    }
}
