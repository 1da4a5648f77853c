namespace Qel.Vo;

/// <summary>A thought over a thing that has something to give.</summary>
public sealed partial class ItemReadyPopup : Component
{
    internal Picture _item;
    internal Button _button;

    public void Configurate(Action onPopupClick)
    {
        _button.Click += onPopupClick;
        Hide();
    }

    public void Show(Enum actorType) => Show(ActorsStorage.Instance.GetStorageData(actorType)?.GetIcon() ?? Art.icon_get);

    public void ShowRandomDrop() => Show(Art.icon_get);

    public void Hide() => Object.Active = false;

    void Show(Sprite item) => (_item.Sprite, Object.Active) = (item, true);
}
