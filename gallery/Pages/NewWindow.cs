/*
 * Shows how a window is made and opened. The page registers a factory for PickWindow and asks the
 * UIManager to show it. The window fills a pool with one PickCard per bird and keeps a single card
 * chosen. A card knows nothing of the others: it reports a click through the callback it was
 * given, and the window moves the mark.
 */
using Engine;
using Nuvi.Sketch;
using Qel.Utils.Pool;
using Qel.Vo;
using Qel.Vo.Configs;
using Qel.Vo.UI;
using static Engine.Words;
using static Qel.Vo.Look;

namespace Gallery.Pages;

/// <summary>An example of a window: a title, cards to choose from, and two buttons. The windows of the game are listed in WindowCatalogue.</summary>
sealed class NewWindow : PlacePage
{
    protected override Task Play(SceneObject guide)
    {
        // The key has to equal the path in the Window attribute of PickWindow, and it must be in
        // the store before Show looks for it.
        Store.Add(new Dictionary<string, Func<PickWindow>> { ["Gallery/Pick"] = () => new() });
        UIManager.Instance.Show<PickWindow>();
        return Task.CompletedTask;
    }
}

[Window("Gallery/Pick", WindowType.Popup, 0)]
sealed class PickWindow : Nuvi.Sketch.Window
{
    static readonly ActorDynamicType[] _birds = [ActorDynamicType.chicken1, ActorDynamicType.duck1, ActorDynamicType.goose1, ActorDynamicType.turkey1];

    readonly UIListPool<PickCard> _cards = new(() => new PickCard(), Row(14, []));
    readonly ButtonWidget _take = LeafButton("[shop_take]");
    PickCard? _chosen;

    public PickWindow() => Build(Popup("[hud_birds]", 824, 430, [Shelf(_cards).Height(216), Even(14, [Button("[win_remove_cancel]").With(new CloseButton()), _take]).Height(66)]));

    public override void UpdateWindow()
    {
        foreach (var bird in _birds) _cards.GetNext().Show(bird, Choose);
        // Puts away pooled cards that this pass didn't use. It has to come before the first active
        // card is picked.
        _cards.DeactNonActive();
        Choose(_cards.ActiveElements().First());
    }

    protected override void OnCreated() => _take.Click += UIManager.Instance.Hide;

    void Choose(PickCard card)
    {
        // Unmarks before marking, so a second click on the chosen card leaves it marked. On the
        // first call there is no card to unmark.
        _chosen?.Mark.Active = false;
        (_chosen = card).Mark.Active = true;
    }
}

sealed class PickCard : Component
{
    readonly ActorUI _bird = new ActorUI().Size(120, 110).At(Side.Top, 0, 26);
    readonly Text _name = Name("").At(Side.Bottom, 0, 28);
    readonly ButtonWidget _button;

    public PickCard() => Build(_button = Touch([Framed(Art.ui_slot, 24).Fill(), Mark, _bird, _name]).Size(170, 210));

    public SceneObject Mark { get; } = Framed(Art.ui_card_chosen, 24).Fill().Hidden();

    public void Show(ActorDynamicType bird, Action<PickCard> choose)
    {
        // A pooled card can be shown more than once; without this, old handlers would stay and one
        // click would choose several times.
        _button.ForgetClicks();
        _button.Click += () => choose(this);
        _bird.SetActorAsync(bird, isStaticOnly: true).Forget();
        _name.Content = ActorsHelpers.GetLocalizedName(bird);
    }
}
