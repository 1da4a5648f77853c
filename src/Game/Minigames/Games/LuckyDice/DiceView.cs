using Qel.Vo;

namespace Minigames.Games.lucky_dice.Scripts;

/// <summary>A die that hops and falls on its number.</summary>
public sealed class DiceView : Component
{
    const float HopHeight = 90, HopSeconds = .5f, FaceSeconds = .06f;

    static readonly Sprite[] _faces = [Art.ui_die_1, Art.ui_die_2, Art.ui_die_3, Art.ui_die_4, Art.ui_die_5, Art.ui_die_6];

    readonly Picture _face;
    double _nextFace;

    internal DiceView(float angle)
    {
        _face = Icon(_faces[0], 128);
        _face.Object.Angles = new(0, 0, angle);
        Build(Layers([Shadow(110).At(Bottom, 8, -6), _face.At(Centre)]).Size(128, 128));
    }

    public void Show(int number) => _face.Sprite = _faces[number - 1];

    public Sequence Jump(string gameId, string sounds, int number)
    {
        MinigameAudio("DiceJump");
        return new Sequence(_face).Unscaled()
            .Append(_face.JumpTo(default, HopHeight, HopSeconds).OnStep(Tumble))
            .Call(() =>
            {
                Show(number);
                MinigameAudio("DiceDrop");
                _face.Object.Scale = new(1.1f, .9f, 1);
            })
            .Append(_face.ScaleTo(1, .2f).Ease(Ease.OutBack));

        void MinigameAudio(string sound) => Minigames.Scripts.MinigameAudioManager.PlayAudio(gameId, sounds + sound);
    }

    void Tumble()
    {
        if (Clock.RealSeconds < _nextFace) return;
        _nextFace = Clock.RealSeconds + FaceSeconds;
        _face.Sprite = Chance.Of(_faces);
    }
}
