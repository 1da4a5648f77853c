namespace Qel.Vo.UI;

/// <summary>The texts and icons on the button of an ad. Players who need no ads see only the word for taking the reward.</summary>
sealed class FilmWords(string words, float size) : Component
{
    readonly SceneObject _film = Icon(Art.icon_video).Object, _words = Word(words, size), _free = Word("[shop_take]", size);

    internal SceneObject[] Parts => [_film, _words, _free];

    // Narrow cards leave little room beside the icon.
    static SceneObject Word(string text, float size)
    {
        var word = Label(text, size);
        word.LeastSize = 12;
        return word.Object;
    }

    protected override void OnEnabled()
    {
        _free.Active = AdController.IsAdForFree;
        _film.Active = _words.Active = !_free.Active;
    }
}
