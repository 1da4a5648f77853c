namespace Qel.Vo.UI.RewardAnimation;

/// <summary>A counter that is updated when a reward arrives.</summary>
public interface IAnimationCallbackReceiver
{
    void UpdateValues();

    Tween? DisplayChanges(bool immediately) => null;

    Tween? UpdateValuesAnimated(bool immediately)
    {
        UpdateValues();
        return null;
    }
}
