namespace Qel.Vo.UI;

/// <summary>A thing that a chest may contain.</summary>
public sealed class ChestItemElementView : Component
{
    readonly ActorUI _icon = new ActorUI().Size(70, 70);
    readonly ButtonWidget _button;
    Enum? _actorType;
    Action<Enum, SceneObject>? _onClickAction;

    public ChestItemElementView()
    {
        Build(_button = Touch([Framed(Art.ui_slot, 24).Fill(), _icon]).Size(88, 88));
        _button.Click += OnClick;
    }

    public void SetData(Enum type, Action<Enum, SceneObject> onClick)
    {
        (_actorType, _onClickAction) = (type, onClick);
        _icon.SetActorAsync(type, true).Forget();
    }

    internal void Fit(float size)
    {
        _button.Size(size, size);
        _icon.Size(size * .8f, size * .8f);
    }

    public void OnClick()
    {
        if (_actorType != null) _onClickAction?.Invoke(_actorType, Object);
    }
}
