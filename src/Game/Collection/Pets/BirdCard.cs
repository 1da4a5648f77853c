namespace Qel.Vo;

/// <summary>Some birds or eggs of one type, and what they are worth together.</summary>
public sealed partial class BirdCard : Component
{
    /// <summary>Place in the owner's list.</summary>
    public int Index { get; set; }
    public Action? OnClick { get; set; }

    /// <summary>The bird that it stands for, if it is a certain one.</summary>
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

    /// <summary>Better than the others.</summary>
    public void SwitchBorder(bool enabled) => _border.Sprite = enabled ? Art.ui_card_best : Art.ui_slot;

    /// <summary>Of several, the player means this one.</summary>
    internal void Choose(bool isChosen) => (_border.Sprite, _check.Object.Active) = (isChosen ? Art.ui_card_chosen : Art.ui_slot, isChosen);

    protected override void OnCreated() => _cardButton.Click += () => OnClick?.Invoke();
}
