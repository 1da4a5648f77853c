using System.Numerics;
using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Qel.Vo;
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
        bool _isThere;

        // The place opens a scene of its own.
        protected override void OnCreated() => Object.Survives = true;

        void IFrame.OnFrame()
        {
            if (FieldHost.IsPlayable && !_isThere) Fill(FieldHost.Field);
        }

        void Fill(IPlaygroundLayersContainer field)
        {
            _isThere = true;
            foreach (var (type, x, y) in new[] { (ActorStaticType.Plant_3, 1, 5), (ActorStaticType.Plant_5, 4, 5), (ActorStaticType.Stone_2, 2, 2), (ActorStaticType.Plant_2, 5, 2), (ActorStaticType.Stone_1, 4, 1) })
                field.ActorsLayer.SpawnNewStaticActor(type, new(x, y), SpawnCause.Undefined);
            foreach (var (i, kind) in _kinds.Index())
                field.ActorsLayer.SpawnNewDynamicActor(kind, field.GroundLayer.CellConverter.CellToWorld(new(i % 4 * 2, i / 4 * 3)), false, false);
        }
    }
}
