namespace Qel.Vo.UI;

/// <summary>Every second card sounds when it appears.</summary>
public sealed class ExperienceInformationWindowAnimation : BasicWindowAnimation
{
    protected override void OnStartAnimationItemInContainer(int itemIndex, SceneObject item)
    {
        if (itemIndex % 2 == 0) EffectSoundType.Play();
        base.OnStartAnimationItemInContainer(itemIndex, item);
    }
}
