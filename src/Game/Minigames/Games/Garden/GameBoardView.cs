using Minigames.Scripts;
using MiniGames.Api;
using MiniGames.Api.Models;
using MiniGames.UI;
using Qel.Vo;
using static Minigames.Games.garden.Scripts.PlayableMapObjects;

namespace Minigames.Games.garden.Scripts;

/// <summary>The path round the lawn, and the wren that hops along it.</summary>
public sealed class GameBoardView : Component
{
    internal const string Sounds = "GardenSounds/";
    const int Columns = 8, Rows = 5;
    const float Pitch = 88, FootY = 18, WrenScale = .5f, WrenFoot = 120, HopHeight = 26, MoveDuration = .25f, WaveSeconds = .04f, InviteSeconds = 15, BannerY = 98, BannerSeconds = 1.4f;

    readonly GardenSlot[] _slots;
    readonly SceneObject _marker;
    readonly Puppet _wren = new() { Sprite = Art.wren, Clips = BirdClips.All, Clip = BirdClips.All["idle"], Unscaled = true, LetsTouchesThrough = true };
    readonly Picture _pointer = Icon(Art.ui_grow.In(".leaf{--md:#FFBF2F;--dk:#EC8A1F;--ink:#8C4215}"), 34);
    int _shownTimes = 1;

    internal GameBoardView(Action<int> press, DiceView dice)
    {
        _slots = [.. GardenPath.Tiles.Index().Select(tile => new GardenSlot(tile.Item, () => press(tile.Index)).At(Centre, PlaceOf(tile.Index).X, -PlaceOf(tile.Index).Y))];
        _wren.At(Centre, 0, -WrenFoot * WrenScale).Object.Scale = new(WrenScale);
        _pointer.LetsTouchesThrough = true;
        Build(Layers([
            Piece(new Picture { Sprite = Art.ui_lawn }).At(Centre, 0, 4).Size(512, 260),
            Icon(Art.meadow_plant_4, 84).At(Centre, -188, 58), Icon(Art.meadow_plant_6, 104).At(Centre, 182, 46),
            .. _slots,
            dice.At(Centre, 0, 8),
            _pointer.At(Centre),
            _marker = Layers([_wren]).At(Centre).Size(0, 0),
        ]).Size(Pitch * Columns, Pitch * Rows));
    }

    public SceneObject SlotAt(int tile) => _slots[tile].Object;

    public void SetRewards(IReadOnlyList<ResourceModel> rewards)
    {
        if (rewards.Count == 0) return;
        foreach (var (i, slot) in _slots.Index())
            if (GardenPath.Tiles[i] == PlayableMapObjects.Reward) slot.SetModel(rewards[GardenPath.PrizeOn(i)]);
    }

    /// <summary>Puts the wren on a tile, facing its next one.</summary>
    public void Stand(int tile, bool isReversed)
    {
        Tween.KillAll(_marker);
        _marker.Position = FootOn(tile);
        var next = GardenPath.From(tile, isReversed ? -1 : 1);
        LookTo(tile, next);
        PointTo(tile, next);
        for (var i = 0; i < _slots.Length; i++) _slots[i].PointTo(isRight: i < Columns != isReversed);
    }

    /// <summary>Shows how often the prizes count. When that grows, they spring one after the other.</summary>
    public void ShowTimes(int coefficient)
    {
        foreach (var slot in _slots) slot.ShowTimes(coefficient);
        if (coefficient > _shownTimes) Wave();
        _shownTimes = coefficient;
    }

    /// <summary>Lets the wren hop tile by tile. passStart is called when it hops over the gate without stopping there.</summary>
    public IEnumerator<Wait> Walk(GardenMove move, Action passStart)
    {
        _pointer.Object.Active = false;
        for (var step = 1; step <= move.DiceAmount; step++)
        {
            var tile = move.After(step);
            LookTo(move.After(step - 1), tile);
            _wren.Play("hop");
            yield return _marker.JumpTo(FootOn(tile), HopHeight, MoveDuration).Unscaled();
            _slots[tile].Dip();
            PlaySound("Move");
            if (tile == 0 && step < move.DiceAmount) passStart();
        }
    }

    public void Celebrate(int tile)
    {
        Object.Burst(ArtEffects.Claim(), PlaceOf(tile));
        _slots[tile].Spring();
        _wren.Play("happy");
        PlaySound(SoundOf(GardenPath.Tiles[tile]));
    }

    /// <summary>Moves a text from a tile to the middle of the lawn, and fades it out there.</summary>
    public void Tell(string description, int tile)
    {
        var banner = Label(description, 26).Inked(LeafInk).At(Centre).Size(480, 40);
        Object.Add(banner);
        (banner.Object.Position, banner.Object.Scale) = (new(PlaceOf(tile), 0), default);
        new Sequence(banner).Unscaled()
            .Append(banner.MoveTo(new(0, BannerY, 0), .35f)).Join(banner.ScaleTo(1, .35f).Ease(Ease.OutBack))
            .Wait(BannerSeconds).Append(banner.FadeTo(0, .25f))
            .OnEnd(() => banner.Object.Destroy());
    }

    /// <summary>Lets dice fly from a tile to their counter.</summary>
    public IEnumerator<Wait> Collect(Sprite dice, int count, int tile, SceneObject target)
    {
        Sequence? last = null;
        for (var i = 0; i < count; i++)
        {
            var die = Icon(dice, 46).At(Centre).Object;
            Object.Add(die);
            die.Position = new(PlaceOf(tile), 0);
            last = new Sequence(die).Unscaled()
                .Append(die.MoveTo(die.Position + new Vector3(Chance.Whole(-50, 50), Chance.Whole(25, 50), 0), .25f))
                .Append(die.MoveToWorld(new(target.Rect.WorldArea.Centre, 0), .5f).Ease(Ease.InCirc))
                .Call(() => target.Scale = new(1.08f)).Append(target.ScaleTo(1, .15f))
                .OnEnd(() => die.Destroy());
        }
        if (last != null) yield return last;
    }

    protected override void OnEnabled()
    {
        _pointer.ScaleTo(1.2f, .6f).Swing().Unscaled();
        Run(Invite());
    }

    protected override void OnDisabled()
    {
        Tween.KillAll(_pointer);
        _pointer.Object.Scale = Vector3.One;
    }

    // Lets the prizes spring now and then, to draw attention to them.
    IEnumerator<Wait> Invite()
    {
        while (true)
        {
            yield return Wait.RealSeconds(InviteSeconds);
            Wave();
        }
    }

    void Wave()
    {
        var delay = 0f;
        foreach (var slot in _slots.Where(slot => slot.HasPrize)) slot.Spring(delay += WaveSeconds);
    }

    void LookTo(int tile, int next)
    {
        var way = PlaceOf(next).X - PlaceOf(tile).X;
        // On the left and right sides of the path, the wren faces inwards.
        if (way == 0) way = -PlaceOf(tile).X;
        _marker.Scale = new(MathF.Sign(way), 1, 1);
    }

    void PointTo(int tile, int next)
    {
        var (from, to) = (PlaceOf(tile), PlaceOf(next));
        _pointer.Object.Active = true;
        // Puts the arrow close to the next tile on the way up, where the wren's head would hide it.
        _pointer.Object.Position = new(Vector2.Lerp(from, to, to.Y > from.Y ? .9f : .5f), 0);
        _pointer.Object.Angles = new(0, 0, MathF.Atan2(to.Y - from.Y, to.X - from.X) * 180 / MathF.PI);
        _pointer.Alpha = 0;
        _pointer.FadeTo(1, .5f).Unscaled();
    }

    static Vector3 FootOn(int tile) => new(PlaceOf(tile) - new Vector2(0, FootY), 0);

    // The middle of a tile relative to the middle of the lawn, y up.
    static Vector2 PlaceOf(int tile)
    {
        const int right = Columns - 1, down = Rows - 1;
        var (column, row) = tile switch
        {
            <= right => (tile, 0),
            <= right + down => (right, tile - right),
            <= right + down + right => (right + down + right - tile, down),
            _ => (0, GardenPath.Tiles.Count - tile),
        };
        return new Vector2(column - right / 2f, down / 2f - row) * Pitch;
    }

    static string SoundOf(PlayableMapObjects tile) => tile == PlayableMapObjects.Reward ? "SlotReward" : $"{tile}";

    static void PlaySound(string sound) => MinigameAudioManager.PlayAudio(MinigameIdentificators.Garden, Sounds + sound);
}
