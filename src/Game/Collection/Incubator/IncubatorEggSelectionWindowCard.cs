namespace Qel.Vo.UI;

/// <summary>The card for one type of egg, with the number of such eggs on the field.</summary>
public sealed class IncubatorEggSelectionWindowCard : Component, IPoolInitable
{
    readonly ActorUI _eggIcon = new ActorUI().Size(112, 112);
    readonly Text _eggNameText = Name("Goose Egg", 16), _eggsCountText = Label("x2").Aligned(Right);
    readonly Picture _border;
    readonly SceneObject _check;
    readonly ButtonWidget _cardButton;

    public IncubatorEggSelectionWindowCard() => Build(_cardButton = Touch([
        _border = Framed(Art.ui_slot, 24).Fill(),
        Tint(0xCDEFFB, [_eggIcon, _eggsCountText.At(BottomRight, 10, 6)]).At(Top, 0, 12).Size(142, 130),
        _eggNameText.At(Bottom, 0, 16).Size(142, 42),
        _check = Icon(Art.ui_check, 42).At(TopRight, -2, -6).Hidden(),
    ]).Size(166, 204));

    public ActorStatic? Egg { get; private set; }

    internal ActorStaticType? Type { get; private set; }

    internal Action<IncubatorEggSelectionWindowCard>? Chosen { get; set; }

    public void InitPoolElement() => _cardButton.Click += () => Chosen?.Invoke(this);

    public void Init(ActorStaticType eggType, ActorStatic firstEgg, int count)
    {
        (Type, Egg) = (eggType, firstEgg);
        _eggIcon.SetActorAsync(eggType, false).Forget();
        _eggNameText.Content = ActorsHelpers.GetLocalizedName(eggType);
        _eggsCountText.Content = $"x{count}";
        Deselect();
    }

    public void Select() => Choose(true);

    public void Deselect() => Choose(false);

    void Choose(bool isChosen) => (_border.Sprite, _check.Active) = (isChosen ? Art.ui_card_chosen : Art.ui_slot, isChosen);
}
