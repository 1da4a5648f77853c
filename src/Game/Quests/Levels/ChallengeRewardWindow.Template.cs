namespace Qel.Vo;

partial class ChallengeRewardWindow
{
    readonly Text _nameText = Line("Turkey"), _douleNameText = Line("Turkey"), _costText = Label("15"), _timeText = Heading("2:31");
    readonly ActorUI _actorImage = new(), _duplicateActorImage = new();
    readonly Stage _stage = new();
    readonly SceneObject _leftActorRoot, _rightActorRoot, _panel;
    readonly ButtonWidget _continueButton = MainButton("[win_challenge_button]"), _buyButton, _clickLocker = Touch([]).Fill().Hidden();

    public ChallengeRewardWindow()
    {
        var yours = Line("[win_challenge_free]");
        yours.Colour = 0x2F8A45;
        (_leftActorRoot, _rightActorRoot) = (Layers([_actorImage.Fill()]).Fill(14, 10, 14, 8), Layers([_duplicateActorImage.Fill()]).Fill(14, 10, 14, 8));
        _buyButton = Button([Label("[win_challenge_buy]").Grow(), Price(Art.icon_crystal, _costText)]);
        var group = new CanvasGroup();
        Build(Layers([
            _stage,
            Fitted(8, _panel = Panel(Label("[win_challenge_title]", 36), 660, 494, [
                Row(10, [Icon(Art.icon_clock, 40), Note("[win_challenge_time]"), _timeText]).Height(40),
                Row(24, [Card(_leftActorRoot, _nameText, yours), Card(_rightActorRoot, _douleNameText, Note("[win_challenge_second]"))]).Height(222),
                Layers([]).Grow(),
                Row(14, [_buyButton.Size(250, 66), _continueButton.Size(304, 78)]).Height(78),
            ], isClosable: false)).With(group),
            _clickLocker,
        ]).With(new WinScreenWindowAnimation { _stage = _stage, _rootCanvasGroop = group, _animatedItems = [_panel, _leftActorRoot, _rightActorRoot, _continueButton] }));

        static SceneObject Card(SceneObject bird, Text name, Text words) => Framed(Art.ui_slot, 24, [
            Tint(0xFFDDE6, [bird]).Size(184, 146).At(Top, 0, 8),
            name.Size(184, 22).At(Top, 0, 160),
            words.Size(184, 22).At(Top, 0, 184),
        ]).Size(200, 222);
    }
}
