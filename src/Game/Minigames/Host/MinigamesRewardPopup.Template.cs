using Qel.Vo;

namespace Minigames.Scripts.UI;

partial class MinigamesRewardPopup
{
    const int InRow = 3;

    readonly Text _claimText = Label("", 36), _continueText = Label(""), _choiceText = Line("");
    readonly ButtonWidget _claimButton, _contimueButton;
    readonly SceneObject _panel;
    readonly SceneObject[] _iconsRows = [Row(20, []), Row(20, [])];

    public MinigamesRewardPopup()
    {
        var (shade, group) = (Shade(), new CanvasGroup());
        foreach (var row in _iconsRows) row.Get<Stack>().Align = Centre;
        _claimButton = LeafButton([_claimText]).Size(304, 78);
        _contimueButton = Button([_continueText]).Size(220, 66);
        Build(Layers([
            shade,
            Fitted(8, _panel = Paper([
                Column(10, [.. _iconsRows.Select(row => row.Height(190)), _choiceText.Height(30), Row(14, [_contimueButton, _claimButton]).Height(78)]).Fill(40, 28, 40, 52),
            ]).Size(710, 0).With(group)),
        ]).With(new PopupAnimation { _root = group.Object, _darkBG = shade }));
        _claimButton.Object.Parent!.Get<Stack>().Align = Centre;
    }
}
