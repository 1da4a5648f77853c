namespace Qel.Vo;

/// <summary>The button of a goal that is needed to win the level.</summary>
public sealed partial class StarButtonMainQuest : StarButtonBase
{
    readonly GlobalEnums.OneShotSoundType _sound = GlobalEnums.OneShotSoundType.MergeMain;

    protected override void OnQuestComplete()
    {
        if (CurQuest.QuestConfig is { cond: GlobalEnums.Conditions.get_object, QuestItem: ActorStaticType.Fountain_unblocked })
            _sound.Play();
        ChangeStateIfNeed();
    }

    protected override void ChangeStateIfNeed() => _splash.Object.Active = CurQuest.IsComplete;
}
