namespace Qel.Vo.Configs;

public sealed class TutorialDialogConfigStorage : ConfigStorageBase<TutorialDialogConfigStorage, TutorialDialogText>
{
    public override string DefaultConfigFileName => "tutorial_dialogs";
    public override string OverrideName => "tutorial_dialogs_override";

    public TutorialDialogText[] GetDialogTexts(int levelId, int groupId) => Array.FindAll(Data, line => line.level_id == levelId && line.group_id == groupId);
}
