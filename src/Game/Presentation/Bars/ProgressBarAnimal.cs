namespace Qel.Vo;

/// <summary>How far a bird has come with its work, and what it is doing. Hidden while the field shows something.</summary>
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

    /// <summary>Its object sleeps while the bird has nothing to do.</summary>
    public Slider Slider => _slider;

    /// <summary>Who only loses health has none.</summary>
    public void SetIcoType(ActorAnimalVisual.ActionIcoType icoType)
    {
        _collectingImage.Sprite = _sprites[icoType];
        _collectingImage.Object.Active = true;
    }

    protected override void OnCreated() => EventObserversDisposer.BindGameEventObserver<GameLockUpdateEvent>(this, OnLock);

    void OnLock(GameLockUpdateEvent e)
    {
        if (e.GameLockToUpdate == GameLock.AnimationOnField) Object.Active = !e.IsLocked;
    }
}
