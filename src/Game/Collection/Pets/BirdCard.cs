namespace Qel.Vo;

/// <summary>A card for one or more birds or eggs of one type, with the sum of their points.</summary>
public sealed partial class BirdCard : Component
{
    /// <summary>The index in the owner's list.</summary>
    public int Index { get; set; }
    public Action? OnClick { get; set; }

    /// <summary>The bird on the card; null when the card stands for a type.</summary>
    internal AnimalAI? Bird { get; set; }

    public void Configurate(Enum actorType, int count)
    {
        _actorImage.SetActorAsync(actorType, isStaticOnly: false).Forget();
        _countText.Content = count > 0 && Bird == null ? $"x{count}" : "";
        _nameText.Content = ActorsHelpers.GetLocalizedName(actorType);
        _dynamicStateItems.Active = actorType is ActorDynamicType;
        if (ActorConfigStorage.Instance.GetActorConfig(actorType) is not DynamicActorConfig bird) return;
        _birdpowerText.Content = $"{count * bird.Animal_points}";
        _staminaText.Content = $"{count * bird.MaxEnergy}";
    }

    /// <summary>Highlights the best card.</summary>
    public void SwitchBorder(bool enabled) => _border.Sprite = enabled ? Art.ui_card_best : Art.ui_slot;

    /// <summary>Marks the card that the player has chosen.</summary>
    internal void Choose(bool isChosen) => (_border.Sprite, _check.Object.Active) = (isChosen ? Art.ui_card_chosen : Art.ui_slot, isChosen);

    protected override void OnCreated() => _cardButton.Click += () => OnClick?.Invoke();
}
