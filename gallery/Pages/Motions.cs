using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Qel.Vo;
using static Qel.Vo.ActorStaticType;

namespace Gallery.Pages;

/// <summary>How things on the field answer the player: pressed, merged, carried and put down, with an arrow and a question over them.</summary>
sealed class Motions : Page
{
    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(App.Folder = Directory.CreateTempSubdirectory().FullName);
        var map = Land.Map(0, -5, -5, GlobalEnums.TileSubType.CampGrass, [.. Enumerable.Repeat(new string('.', 11), 11)]);
        return Words.Layers([new Settled(), new FieldHost(map: map), new Show()]);
    }

    sealed class Show : Component
    {
        protected override void OnCreated() => Object.Survives = true;

        protected override void OnStarted() => Run(Steps());

        static IEnumerator<Wait> Steps()
        {
            yield return Wait.Until(() => FieldHost.IsPlayable);
            var container = Scene.AllOpen[0].Container;
            var (widgets, merges) = (container.Get<FieldHudContainer>(), OpenScene.Place(new MergeEffect()));
            var (tree, water) = (Put(Plant_4, -2, 2), Put(water_2, 2, 2));
            var arrow = widgets.GetHudWidget<HudArrow>();
            arrow.Configurate(tree);
            arrow.SetLabel("[ui_open]");
            var question = widgets.GetHudWidget<HudConfirmPopup>();
            question.Configurate(water);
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
                    yield return Wait.Seconds(.1f);
                }
                carried.SetDragged(true);
                carried.InvokePointerDown();
                var from = carried.WorldPosition;
                yield return carried.MoveToWorld(from + new Vector3(3, .6f, 0), .6f).Ease(Ease.InOutSine);
                yield return carried.MoveToWorld(from, .6f).Ease(Ease.InOutSine);
                carried.SetDragged(false);
                new Qel.Vo.Events.Game.OnEndDragActor(carried.TilePosition, carried).Invoke();
                yield return Wait.Seconds(1.2f);
            }
        }

        static ActorStatic Put(ActorStaticType type, int x, int y) => FieldHost.Field.ActorsLayer.SpawnNewStaticActor(type, new(x, y), SpawnCause.Undefined)!;
    }
}
