using Minigames.Scripts;
using Qel.Vo;

namespace MiniGames.UI;

/// <summary>A die that jumps, tumbles and lands on a given number.</summary>
public sealed class DiceView : Component
{
    const float HopHeight = 90, HopSeconds = .5f, FaceSeconds = .06f;

    // Dice without their shadow, which stays on the ground during a jump.
    static readonly Sprite[] _silver = Lifted(Art.ui_die_1, Art.ui_die_2, Art.ui_die_3, Art.ui_die_4, Art.ui_die_5, Art.ui_die_6);
    static readonly Sprite[] _golden = Lifted(Art.ui_die_gold_1, Art.ui_die_gold_2, Art.ui_die_gold_3, Art.ui_die_gold_4, Art.ui_die_gold_5, Art.ui_die_gold_6);

    readonly string _gameId, _sounds;
    readonly SceneObject _ground = Layers([]);
    readonly Picture _face;
    double _nextFace;

    internal DiceView(string gameId, string sounds, float size, float angle = 0)
    {
        (_gameId, _sounds) = (gameId, sounds);
        _face = Icon(_silver[0], size);
        _face.Object.Angles = new(0, 0, angle);
        Build(Layers([Shadow(size * .86f).At(Bottom, 8, -6), _ground.At(Bottom, 0, 12), _face.At(Centre)]).Size(size, size));
    }

    public void Show(int number, bool isGolden = false) => _face.Sprite = Faces(isGolden)[number - 1];

    public Sequence Jump(int number, bool isGolden = false)
    {
        Tween.KillAll(_face.Object, complete: true);
        PlaySound("DiceJump");
        return new Sequence(_face).Unscaled()
            .Append(_face.JumpTo(default, HopHeight, HopSeconds).OnStep(() => Tumble(isGolden)))
            .Call(() =>
            {
                Show(number, isGolden);
                PlaySound("DiceDrop");
                _ground.Burst(ArtEffects.Land());
                _face.Object.Scale = new(1.1f, .9f, 1);
            })
            .Append(_face.ScaleTo(1, .2f).Ease(Ease.OutBack));
    }

    // Cuts off a running jump.
    protected override void OnDisabled()
    {
        Tween.KillAll(_face);
        (_face.Object.Position, _face.Object.Scale) = (default, Vector3.One);
    }

    void Tumble(bool isGolden)
    {
        if (Clock.RealSeconds < _nextFace) return;
        _nextFace = Clock.RealSeconds + FaceSeconds;
        _face.Sprite = Chance.Of(Faces(isGolden));
    }

    void PlaySound(string sound) => MinigameAudioManager.PlayAudio(_gameId, _sounds + sound);

    static Sprite[] Lifted(params Sprite[] dice) => [.. dice.Select(die => die.In(".shadow{display:none}"))];

    static Sprite[] Faces(bool isGolden) => isGolden ? _golden : _silver;
}
