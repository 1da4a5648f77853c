namespace Qel.Vo.UI;

/// <summary>Plays a sound for every second card that appears.</summary>
public sealed class ExperienceInformationWindowAnimation : BasicWindowAnimation
{
    protected override void OnStartAnimationItemInContainer(int itemIndex, SceneObject item)
    {
        if (itemIndex % 2 == 0) EffectSoundType.Play();
        base.OnStartAnimationItemInContainer(itemIndex, item);
    }
}
