namespace Qel.Vo.UI;

/// <summary>Shows a single reward with its name.</summary>
[Window("Prefabs/UI/Windows/RewardsInfoWindow", WindowType.Popup, 0)]
public sealed class RewardsInfoWindow : Window
{
    readonly ButtonWidget _okButton = LeafButton("[win_prize_info_button]");
    readonly ActorUI _actorImage = new();
    readonly Text _nameText = Heading("");

    public RewardsInfoWindow() => Build(Popup("[win_rewards_free]", 480, 396, [
        Row(0, [Portrait(0xFFE3B8, [_actorImage.Size(104, 104)]).Size(144, 148)]).Height(148),
        _nameText.Height(28),
        Alone(_okButton.Size(220, 66)),
    ]));

    public override void UpdateWindow()
    {
        var told = (RewardsInfoWindowArgs)Arguments!;
        _actorImage.SetActorAsync(told.ActorType, isStaticOnly: true).Forget();
        _nameText.Content = told.Name;
    }

    protected internal override Standstill Stops => Standstill.Time;

    protected override void OnCreated() => _okButton.Click += UIManager.Instance.Hide;
}
