namespace Qel.Vo.UI;

/// <summary>Every second card sounds when it appears.</summary>
public sealed class ExperienceInformationWindowAnimation : BasicWindowAnimation
{
    protected override void OnStartAnimationItemInContainer(int itemIndex, SceneObject item)
    {
        if (itemIndex % 2 == 0) AudioManager.Instance?.AudioSoundModule.PlayEffect(EffectSoundType, false);
        base.OnStartAnimationItemInContainer(itemIndex, item);
    }
}
