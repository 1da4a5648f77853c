using System.Numerics;
using Engine;
using Nuvi.Sketch;
using Qel.Vo;
using Qel.Vo.Data;
using Qel.Vo.Events;
using Qel.Vo.Events.Game;
using Qel.Vo.UI;
using static Qel.Vo.ActorStaticType;

namespace Playing;

/// <summary>A player who does not know the game: drags, taps, double-taps, holds, lets go over anything, and never waits.</summary>
public sealed class RandomHands(GameRun _game, int seed)
{
    const int LeastThings = 40, LeastBirds = 12;

    static readonly ActorStaticType[] _gifts =
    [
        Coin_bronze, Coin_silver, Bricks_1, Stone_1, Stone_2, Plant_1, Plant_2, Fruit_from_tree_1, Fruit_seeds_1, Fluff_1,
        chicken_egg1, goose_egg1, Bone_1, water_1, Crystals_3, Star_1, Chest_wooden_1, Goose_nest, Coin_bronze, Stone_1, Plant_1,
    ];

    static readonly ActorDynamicType[] _birds = [ActorDynamicType.chicken1, ActorDynamicType.duck1, ActorDynamicType.goose1, ActorDynamicType.chicken2];

    readonly Random _luck = new(seed);

    static IPlaygroundLayersContainer Field => FieldHost.Field;
    static ActorsLayer Actors => Field.ActorsLayer;
    HeadlessHost Host => _game.Host;

    /// <summary>Makes this many drags and taps.</summary>
    public void Play(int moves)
    {
        for (var i = 0; i < moves; i++)
        {
            Move();
            Host.Run(_luck.Next(4) == 0 ? _luck.NextSingle() : 0);
            if (UIManager.Instance.GetTopWindow() != null) Host.Type(ConsoleKey.Escape);
        }
    }

    /// <summary>Lets go, closes all windows and waits until all drops have ended.</summary>
    public void Rest()
    {
        Press(Middle, 0);
        // A press elsewhere answers the question with no.
        for (var i = 0; i < 20 && Scene.First<HudConfirmPopup>() != null; i++) Press(Anywhere(), 0);
        for (var i = 0; i < 10; i++)
        {
            Host.Type(ConsoleKey.Escape);
            Host.Run(.4f);
        }
        Host.RunUntil(() => DragAndDropBuffer.DropRoutinesCount == 0 && !SaveBlockingTransaction.IsBlocking);
        // A tapped bird stands still until this event, which a press on a button raises too.
        new InputCancelEvent().Invoke();
        Host.Run(1);
    }

    /// <summary>Puts new things on the field, so that there is always something to merge.</summary>
    public void Restock()
    {
        var birds = Actors.DynamicActors.Count(actor => actor is ActorAnimal);
        for (; birds < LeastBirds; birds++) Actors.SpawnNewDynamicActor(Of(_birds), Actors.CellConverter.CellToWorld(Field.GroundLayer.GetNearestFreeAliveTile(default)?.position ?? default), false, false);
        foreach (var tile in Field.GroundLayer.GetNearestFreeAliveTiles(default).Take(Math.Max(0, LeastThings - Actors.StaticActors.Count(thing => thing.IsAvailableToAction()))).ToList())
            Actors.SpawnNewStaticActor(Of(_gifts), tile.position, SpawnCause.Undefined);
    }

    static Vector2 Middle => Screen.Size / 2;

    void Move()
    {
        var actor = _luck.Next(10) == 0 ? null : PickActor(_ => true);
        var from = actor == null ? Anywhere() : PlaceOf(actor);
        switch (_luck.Next(10))
        {
            case < 4 when PickActor(other => other != actor && actor?.Data!.IsCurType(other.Data!.CurType) == true) is { } like: Drag(from, PlaceOf(like) + Beside()); break;
            case < 6: Drag(from, _luck.Next(3) > 0 && PickActor(_ => true) is { } other ? PlaceOf(other) : Anywhere()); break;
            case 6: Press(from, 0); Press(from, 0); break;
            case 7: Press(from, .5f); break;
            default: Press(from, _luck.NextSingle() * .1f); break;
        }
    }

    Actor? PickActor(Predicate<Actor> isWanted)
    {
        var all = Actors.GetAllActors().ToList();
        all.RemoveAll(actor => !actor.Object.IsAwake || !isWanted(actor) || actor is ActorStatic thing && !thing.IsAvailableToAction() || !Camera.Main!.View.Contains(new(actor.TransformPosition.X, actor.TransformPosition.Y)));
        return all.Count == 0 ? null : Of(all);
    }

    void Drag(Vector2 from, Vector2 to)
    {
        Host.Point(from, true);
        var steps = _luck.Next(1, 12);
        for (var i = 1; i <= steps; i++) Host.Point(Vector2.Lerp(from, to, i / (float)steps), true);
        if (_luck.Next(3) == 0) Host.Run(_luck.NextSingle() * .5f);
        Host.Point(to, false);
    }

    void Press(Vector2 place, float seconds)
    {
        Host.Point(place, true);
        if (seconds > 0) Host.Run(seconds);
        Host.Point(place, false);
    }

    Vector2 Anywhere() => new(_luck.NextSingle() * Screen.Size.X, _luck.NextSingle() * Screen.Size.Y);

    Vector2 PlaceOf(Actor actor) => Camera.Main!.ToScreen(actor.TransformPosition) + new Vector2(_luck.Next(-20, 20), _luck.Next(-20, 20));

    Vector2 Beside() => Of<Vector2>([default, new(64, 32), new(-64, 32), new(64, -32), new(-64, -32)]);

    T Of<T>(IReadOnlyList<T> all) => all[_luck.Next(all.Count)];
}
