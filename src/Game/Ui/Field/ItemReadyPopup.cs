namespace Qel.Vo;

/// <summary>A thought over a thing that has something to give.</summary>
public sealed partial class ItemReadyPopup : Component
{
    const float PopSeconds = .25f;

    internal Picture _item;
    internal Button _button;

    public void Configurate(Action onPopupClick)
    {
        _button.Click += onPopupClick;
        Hide();
    }

    public void Show(Enum actorType) => Show(ActorsStorage.Instance.GetStorageData(actorType)?.GetIcon() ?? Art.icon_get);

    public void ShowRandomDrop() => Show(Art.icon_unknown);

    public void Hide() => Object.Active = false;

    void Show(Sprite item)
    {
        _item.Sprite = item;
        if (Object.Active) return;
        Object.Active = true;
        _button.Object.Scale = Vector3.Zero;
        _button.ScaleTo(1, PopSeconds).Ease(Ease.OutBack);
    }
}
