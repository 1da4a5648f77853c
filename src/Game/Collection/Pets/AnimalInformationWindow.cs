namespace Qel.Vo.UI;

/// <summary>Shows the details of one bird.</summary>
[Window("Ui/AnimalInformationWindow", WindowType.Popup, 0)]
public sealed partial class AnimalInformationWindow : Window
{
    public override void UpdateWindow()
    {
        var type = ((AnimalInformationWindowArgs)Arguments!).Type;
        var bird = ActorConfigStorage.Instance.GetDynamicObject(type)!;
        _actorImage.SetActorAsync(type, isStaticOnly: false).Forget();
        _nameText.Content = ActorsHelpers.GetLocalizedName(type);
        _levelText.Content = ActorsHelpers.GetActorLevelString(type, isFullLabel: true);
        (_powerText.Content, _staminaText.Content) = ($"{bird.Animal_points}", $"{bird.MaxEnergy}");
    }

    protected override void OnCreated() => _closeButton.Click += UIManager.Instance.Hide;
}
