using System.Numerics;
using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Qel.Vo;
using Qel.Vo.AI;
using Qel.Vo.AI.AnimalBehaviour;
using Qel.Vo.Data;

namespace Gallery.Pages;

/// <summary>A lawn with birds of all sizes and some work for them.</summary>
sealed class BirdLife : Page
{
    static readonly ActorDynamicType[] _kinds =
    [
        ActorDynamicType.chicken1, ActorDynamicType.chicken2, ActorDynamicType.chicken3, ActorDynamicType.chicken4,
        ActorDynamicType.duck1, ActorDynamicType.duck3, ActorDynamicType.Owl_3, ActorDynamicType.Turkey4,
    ];

    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "gallery-cloud"));
        var map = Land.Map(0, 0, 0, GlobalEnums.TileSubType.CampGrass, ".......", ".......", ".......", ".......", ".......", ".......", "......o");
        return Words.Layers([new FieldHost(map: map), new Flock()]);
    }

    sealed class Flock : Component, IFrame
    {
        readonly List<BTRoot> _minds = [];
        bool _isThere;

        // The place opens a scene of its own.
        protected override void OnCreated() => Object.Survives = true;

        void IFrame.OnFrame()
        {
            if (!FieldHost.IsPlayable) return;
            if (!_isThere) Fill(FieldHost.Field);
            foreach (var mind in _minds) mind.OnUpdate();
        }

        static ActionNode Leaf(IDynamicActorBehaviour behaviour) => BT.Action(behaviour.Visit);

        void Fill(IPlaygroundLayersContainer field)
        {
            _isThere = true;
            Object.Scene!.Root.Add(new CampAnimalController());
            foreach (var (type, x, y) in new[] { (ActorStaticType.Plant_3, 1, 5), (ActorStaticType.Plant_5, 4, 5), (ActorStaticType.Stone_2, 2, 2), (ActorStaticType.Plant_2, 5, 2), (ActorStaticType.Stone_1, 4, 1) })
                field.ActorsLayer.SpawnNewStaticActor(type, new(x, y), SpawnCause.Undefined);
            foreach (var (i, kind) in _kinds.Index())
            {
                var bird = (ActorAnimal)field.ActorsLayer.SpawnNewDynamicActor(kind, field.GroundLayer.CellConverter.CellToWorld(new(i % 4 * 2, i / 4 * 3)), false, false)!;
                var idle = BT.Sequence().Do(Leaf(new IdleMove(bird, 1.2f, 0, "walk")), Leaf(new IdleWaiting(bird, 3, "wait")));
                var work = BT.Sequence().Do(Leaf(new CollectingMove(bird, 1.05f, "go")), Leaf(new ItemCollecting(bird, .5f, "peck")),
                    Leaf(new DragMove(bird, 1.8f, .95f, new DragInterruptItemDrop(bird, 3, "let go"), "carry")), Leaf(new ItemDrop(bird, 3, "drop")));
                _minds.Add((BTRoot)BT.Root().Do(BT.WeightSelector().Do(BT.WeightNode(idle, 1), BT.WeightNode(work, 2))));
            }
        }
    }
}
