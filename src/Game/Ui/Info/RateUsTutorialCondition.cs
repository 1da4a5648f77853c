namespace Qel.Vo;

public sealed class RateUsTutorialCondition(ContextTutors targetTutor) : IRateUsCondition
{
    public bool IsReached() => PlayerProfile.Instance.TutorialModel.IsContextTutorDone(targetTutor);
}
