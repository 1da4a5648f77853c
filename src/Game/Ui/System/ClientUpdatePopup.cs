namespace Qel.Vo;

/// <summary>Tells the player that the save needs a newer version of the game. Only the link to the store leads on.</summary>
[Window("Ui/ClientUpdatePopup", WindowType.Popup, 0)]
public sealed partial class ClientUpdatePopup : Window
{
    public override bool IsCloseBlocked => true;

    protected override void OnCreated() => _updateButton.Click += () => LinksOpener.Open(GeneralConfigStorage.ApplicationStoreLink);
}
