namespace Qel.Vo.UI;

/// <summary>The texts and icons on the button of an ad. Players who need no ads see only the word for taking the reward.</summary>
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
