using static Qel.Vo.UI.YourPetsWindowConstants;

namespace Qel.Vo.UI;

/// <summary>Asks before birds are merged from a window.</summary>
[Window("Ui/UpgradeBirdWindow", WindowType.Popup, 0)]
public sealed partial class UpgradeBirdWindow : Window
{
    const string MergeKey = "[merge_window_merge_label]";

    bool _isWindowInteractable;

    UpgradeBirdWindowArgs Told => (UpgradeBirdWindowArgs)Arguments!;

    public override void UpdateWindow()
    {
        _isWindowInteractable = true;
        _leftCard.Configurate(Told.BirdType, Told.BirdsCount);
        _rightCard.Configurate(ActorConfigStorage.Instance.GetActorConfig(Told.BirdType)!.Evolve!, Told.BirdsCount >= BirdsCountFive ? 2 : 1);
        _rightCard.SwitchBorder(true);
        _askForUpgradeText.Content = Told.BirdsCount >= BirdsCountFive
            ? Localization.Translate("[askforupgrade_5]")
            : Localization.Translate("[askforupgrade_3_get_bird]", AsBlueColorString("[num_objs]"), AsBlueColorString("[num_birds]")) + Localization.Translate("[askforupgrade_3_sure_merge]", Told.BirdsCount);
        _switchText.Content = Localization.Translate(MergeKey, Told.BirdsCount);
    }

    protected override void OnCreated() => _switchButton.Click += Merge;

    static string AsBlueColorString(string key) => $"<color=#329FE2>{Localization.Translate(key)}</color>";

    // Ignores further presses while the window closes.
    void Merge()
    {
        if (!_isWindowInteractable) return;
        _isWindowInteractable = false;
        UIManager.Instance.Hide();
        Told.OnClick();
    }
}
