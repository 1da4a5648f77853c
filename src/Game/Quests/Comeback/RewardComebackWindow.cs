namespace Qel.Vo.UI;

/// <summary>Shows the comeback gift. Closing the window gives it to the player.</summary>
[Window("Ui/RewardComebackWindow", WindowType.Window, 3)]
public sealed partial class RewardComebackWindow : Window
{
    bool _isRewardTaken;

    public override void UpdateWindow()
    {
        foreach (var thing in ((RewardComebackWindowArgs)Arguments!).RewardComebackData) _rewardComebackPreviewItemsPool.GetNext().Init(thing.ActorType, thing.ItemCount, thing.TimeCount);
        _rewardComebackPreviewItemsPool.DeactNonActive();
    }

    public override void Hide(bool isClosed)
    {
        base.Hide(isClosed);
        if (_isRewardTaken || !isClosed) return;
        _isRewardTaken = true;
        new RewardComebackWindowClosedEvent().Invoke();
    }
}
