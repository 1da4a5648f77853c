/*
 * Pages through the pictures of birds, resources and things on a grid of 66 places. Open fills the
 * catalogues and then makes the Turner, which builds the grid once and afterwards only gives its
 * places new contents.
 */
using Engine;
using Qel.Vo;
using Qel.Vo.Configs;
using static Engine.Side;
using static Engine.Words;
using static Qel.Vo.Look;

namespace Gallery.Pages;

/// <summary>Things, birds and resources as windows show them. Every two seconds each place shows another one, some of them as not available.</summary>
sealed class ObjectPictures : Page
{
    const int Columns = 11, Rows = 6;

    static readonly Enum[] _types = [.. Enum.GetValues<ActorDynamicType>().Cast<Enum>(), .. Enum.GetValues<ResourceType>().Cast<Enum>(), .. Enum.GetValues<ActorStaticType>().Cast<Enum>()];

    public override SceneObject Open()
    {
        ActorCatalogue.List();
        AssetCatalogue.List();
        return Layers([new Camera { Background = 0x9CCB6B }, new Canvas().Holding([new Turner()])]);
    }

    sealed class Turner : Component
    {
        readonly ActorUI[] _pictures = [.. Enumerable.Range(0, Columns * Rows).Select(_ => new ActorUI().Size(90, 90))];

        internal Turner() => Build(Grid(Columns, 14, [.. _pictures.Select(picture => Framed(Art.ui_card, 32, [picture.At(Centre)]).Size(102, 102))]).Fill(20));

        protected override void OnStarted() => Run(Turn());

        IEnumerator<Wait> Turn()
        {
            // Resources pass without a look into the storage, which also keeps the list from being
            // empty for the remainders below.
            var known = _types.Where(type => type is ResourceType || ActorsStorage.Instance.HaveActorInStorage(type)).ToArray();
            // Moves on by a whole grid and wraps: with 100 known types, first goes 0, 66, 32.
            for (var first = 0; ; first = (first + _pictures.Length) % known.Length)
            {
                foreach (var (i, picture) in _pictures.Index())
                {
                    picture.SetActorAsync(known[(first + i) % known.Length], i % 7 == 0).Forget();
                    // Set for every place on every turn, so the same six places, 9, 19 and so on
                    // to 59, are grey.
                    picture.SetGray(i % 10 == 9);
                }
                yield return Wait.Seconds(2);
            }
        }
    }
}
