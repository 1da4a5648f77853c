namespace Qel.Vo.TutorialLogic;

/// <summary>A lesson about trips, which has to know about which one.</summary>
public interface IActivityTypeSettable
{
    void SetIngameActivity(IngameActivityType activityType);
}
