using Qel.Vo;

namespace MiniGames.UI;

partial class MinigameSelector
{
    const float RingSize = 78, ChosenSize = 102;

    readonly Picture _ring = new Picture { Sprite = Art.ui_goal }.Fill(), _gameIcon;
    readonly Text _gameName = Label("", 16), _timerText = Label("", 16);
    readonly SceneObject _circle;

    internal MinigameSelector(string id, Sprite icon)
    {
        GameId = id;
        _gameIcon = Icon(icon, 56);
        Build(Touch([
            _circle = Layers([_ring, _gameIcon.At(Centre)]).At(Centre, 0, -18).Size(RingSize, RingSize),
            _gameName.At(Bottom, 0, 18).Size(150, 20),
            _timerText.At(Bottom).Size(130, 20),
        ]).Size(130, 140));
    }
}
