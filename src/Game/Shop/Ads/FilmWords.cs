namespace Qel.Vo.UI;

/// <summary>What stands on the button of a film. Whoever gets the same without one is not told of any.</summary>
sealed class FilmWords(string words, float size) : Component
{
    readonly SceneObject _film = Icon(Art.icon_video).Object, _words = Label(words, size).Object, _free = Label("[shop_take]", size).Object;

    internal SceneObject[] Parts => [_film, _words, _free];

    protected override void OnEnabled()
    {
        _free.Active = AdController.IsAdForFree;
        _film.Active = _words.Active = !_free.Active;
    }
}
