namespace Qel.Vo;

/// <summary>The progress bar over a working bird, with an icon of its job. Hidden while an animation on the field locks the game.</summary>
public sealed partial class ProgressBarAnimal : Component
{
    static readonly Dictionary<ActorAnimalVisual.ActionIcoType, Sprite> _sprites = new()
    {
        [ActorAnimalVisual.ActionIcoType.Water] = Art.icon_heal,
        [ActorAnimalVisual.ActionIcoType.Static] = Art.icon_harvest,
        [ActorAnimalVisual.ActionIcoType.Building] = Art.icon_work,
    };

    Slider _slider;
    Picture _collectingImage;

    /// <summary>The bar; its object is inactive while the bird has nothing to do.</summary>
    public Slider Slider => _slider;

    /// <summary>Sets the icon of the job. A bar that only shows health has none.</summary>
    public void SetIcoType(ActorAnimalVisual.ActionIcoType icoType)
    {
        _collectingImage.Sprite = _sprites[icoType];
        _collectingImage.Object.Active = true;
    }

    protected override void OnCreated() => this.On<GameLockUpdateEvent>(OnLock);

    void OnLock(GameLockUpdateEvent e)
    {
        if (e.GameLockToUpdate == GameLock.AnimationOnField) Object.Active = !e.IsLocked;
    }
}
