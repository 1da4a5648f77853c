namespace Qel.Vo;

/// <summary>Asks before a thing without a price is thrown away.</summary>
[Window("Ui/TrashWindow", WindowType.Popup, 0)]
public sealed partial class TrashWindow : Window
{
    Actor ActorToRemove => ((TrashWindowArgs)Arguments!).ActorToRemove;

    public override void UpdateWindow()
    {
        if (ActorToRemove.Data is not { } data) return;
        _name.Content = ActorsHelpers.GetLocalizedName(data);
        _headerText.Content = Localization.Translate("[remove_confirmation_message]", _name.Content);
        _description.Content = ActorsHelpers.GetLocalizedDescription(data.CurType);
        _description.Object.Active = _description.Content != "";
        _actorUI.SetActorAsync(data.CurType, true).Forget();
    }

    protected override void OnCreated()
    {
        _removeButton.Click += RemoveObject;
        _cancelButton.Click += UIManager.Instance.Hide;
    }

    // The thing may have disappeared while the window was open.
    void RemoveObject()
    {
        if (ActorToRemove.IsAlive()) ActorToRemove.PlaygroundLayers.ActorsLayer.DestroyActor(ActorToRemove, 0);
        UIManager.Instance.Hide();
    }
}
