namespace Qel.Vo.UI.RewardAnimation;

/// <summary>A counter that shows what has arrived.</summary>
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
