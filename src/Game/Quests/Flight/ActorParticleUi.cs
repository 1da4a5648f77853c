namespace Qel.Vo.UI.RewardAnimation;

/// <summary>A small flying picture in front of everything else.</summary>
public class ActorParticleUi : Component
{
    const float IconSize = 76, ExperienceSize = 160;

    public ActorParticleUi() => Build(Image = Icon(default, IconSize));

    public Picture Image { get; }

    public ActorParticleUi SetActorImage(Enum actor)
    {
        if (actor is ResourceType.CampExp) Image.Size(ExperienceSize, ExperienceSize);
        if (actor is ResourceType resource) Image.Sprite = UIStorage.Instance.GetStorageData(resource) ?? default;
        else ActorsStorage.Instance.GetStorageData(actor)?.GetActorSpriteAsync(sprite => Image.Sprite = sprite);
        return this;
    }

    public Tween Scale(float to, float duration) => Object.ScaleTo(to, duration).Ease(Ease.Linear);
}
