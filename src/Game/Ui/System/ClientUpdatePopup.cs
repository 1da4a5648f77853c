namespace Qel.Vo;

/// <summary>This program is too old for the player's game: the only way on is the page of the store.</summary>
[Window("Ui/ClientUpdatePopup", WindowType.Popup, 0)]
public sealed partial class ClientUpdatePopup : Window
{
    public override bool IsCloseBlocked => true;

    protected override void OnCreated() => _updateButton.Click += () => LinksOpener.Open(GeneralConfigStorage.ApplicationStoreLink);
}
