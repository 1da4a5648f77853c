namespace Qel.Vo;

/// <summary>A goal that decides a level.</summary>
public sealed partial class StarButtonMainQuest : StarButtonBase
{
    readonly GlobalEnums.OneShotSoundType _sound = GlobalEnums.OneShotSoundType.MergeMain;

    protected override void OnQuestComplete()
    {
        if (CurQuest.QuestConfig is { cond: GlobalEnums.Conditions.get_object, QuestItem: ActorStaticType.Fountain_unblocked })
            _sound.Play();
        _splash.Object.Active = true;
    }
}
