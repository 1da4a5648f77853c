/*
 * Repeats the small animations that things on the field answer with. Play sets out the things
 * once, hangs an arrow over one and a question over another, and then loops: one thing is pressed,
 * four play their merge effect, and one is carried. A round takes about 2.8 seconds: .4 for the
 * four, 1.2 for the carrying and 1.2 of rest.
 */
using Engine;
using Qel.Vo;
using Qel.Vo.Data;
using static Qel.Vo.ActorStaticType;

namespace Gallery.Pages;

/// <summary>Reactions of things on the field: pressed, merged, carried and put down, with an arrow and a question mark over them.</summary>
sealed class Motions : PlacePage
{
    protected override MapData Map => Land.Meadow(11);

    protected override async Task Play(SceneObject guide)
    {
        var (widgets, merges) = (guide.Scene!.Container.Get<FieldHudContainer>(), new MergeEffect());
        guide.Add(merges);
        var (tree, water) = (Put(Plant_4, -2, 2), Put(water_2, 2, 2));
        var arrow = widgets.GetHudWidget<HudArrow>();
        arrow.Configurate(tree);
        arrow.SetLabel("[ui_open]");
        var question = widgets.GetHudWidget<HudConfirmPopup>();
        question.Configurate(water);
        // Nobody answers the question here, so its task is let go; awaiting it would hold up the
        // loop below.
        question.WaitForConfirm(false).Forget();

        var pressed = Put(Bricks_1, -3, -1);
        ActorStatic[] merged = [Put(Plant_3, 0, -1), Put(Stone_2, 2, -1), Put(chicken_egg1, 3, -3), Put(Log_3, 1, -4)];
        var carried = Put(Birdhouse_1, -2, -4);
        while (true)
        {
            pressed.InvokePointerDown();
            foreach (var thing in merged)
            {
                merges.EffectAt(thing.TransformPosition, thing.Data!.CurType, 3);
                thing.GetActorComponent<ActorSpawnScaleAnimation>()!.RunAnimation();
                // Staggers the four, so that each effect starts a tenth of a second after the one
                // before.
                await Wait.Seconds(.1f);
            }
            await Wait.For(Carry(carried));
            await Wait.Seconds(1.2f);
        }
    }

    static IEnumerator<Wait> Carry(ActorStatic thing)
    {
        thing.SetDragged(true);
        thing.InvokePointerDown();
        // Kept from before the first move, so the thing comes back to its own place and doesn't
        // drift from round to round.
        var from = thing.WorldPosition;
        yield return thing.MoveToWorld(from + new Vector3(3, .6f, 0), .6f).Ease(Ease.InOutSine);
        yield return thing.MoveToWorld(from, .6f).Ease(Ease.InOutSine);
        // The drag ends only after the way back, and the event follows it, so that listeners get
        // the tile on which the thing has landed.
        thing.SetDragged(false);
        new Qel.Vo.Events.Game.OnEndDragActor(thing.TilePosition, thing).Invoke();
    }
}
