using Qel.Vo.Components;
using static Qel.Vo.ActorStaticType;

namespace Qel.Vo;

/// <summary>Templates for things that give their content when they are tapped.</summary>
static class TapTemplates
{
    const int EggsInANest = 3, FruitOnATree = 3;

    internal static ActorStatic Chest() => Chest(new());

    internal static ActorStatic DailyChest() => Chest(new OnTapDailyChest());

    internal static ActorStatic Star() => With(new OnTapStar { tapAudioAction = GlobalEnums.OneShotSoundType.quest_progress });

    internal static ActorStatic PurpleStar() => With(new OnTapPurpleStar { tapAudioAction = GlobalEnums.OneShotSoundType.quest_progress });

    internal static ActorStatic Heap() => With(new OnTapSplitParts { tapAudioAction = GlobalEnums.OneShotSoundType.BonesTap });

    /// <summary>A nest. In a nest with different eggs, the next egg sets the colours.</summary>
    internal static ActorStatic Nest(bool isColoured = false)
    {
        var tap = new OnTapNest();
        return Holding(tap, () => Eggs(tap) + (isColoured && tap.Ammo() > 0 ? ActorsStorage.Instance.GetStorageData(tap.SpawnList[0])?.GetIcon()?.Palette : ""));
    }

    internal static ActorStatic SpecialNest()
    {
        var tap = new OnTapSpecialNest();
        return Holding(tap, () => Eggs(tap));
    }

    internal static ActorStatic Tree()
    {
        var tap = new OnTapProductionGrow();
        return Timed(new ActorStaticFruitTree(new ContentVisual { Rules = () => ContentVisual.UpTo(tap.Ammo(), "fruit", FruitOnATree) }), tap);
    }

    /// <summary>A bush that drips while it has water.</summary>
    internal static ActorStatic Bush()
    {
        var (actor, tap) = (new ActorStatic(), new OnTapFlowerBushes());
        StaticTemplate(actor, [tap.waterReadyAnim = new Particles { Effect = ArtEffects.Dew() }.Put(9, -60).Hidden()]).Attach(actor);
        return Timed(actor.With(new WaterExtractor()), tap);
    }

    /// <summary>Adds a thought bubble that is shown when the thing is ready.</summary>
    internal static ActorStatic Timed(ActorStatic actor, OnTapTimed tap, float height = 210)
    {
        actor.Object.Add(tap._itemReadyPopupLazy = Later(() => new ItemReadyPopup(height)));
        return actor.With(Sounding(tap));
    }

    /// <summary>Sets the properties that differ between types with the same template.</summary>
    internal static void Fit(ActorStatic actor, ActorStaticType type)
    {
        if (ResourceTools.ConvertObjectTypeToResourceType(type) != ResourceType.None) actor.Object.Attach(new OnTapResource { _objectType = type });
        if (ActorConfigStorage.Instance.GetStaticObject(type) is not { } row) return;
        if (actor.Object.Find<OnTapSplitParts>() is { } heap) heap._spawnItemType = row.Gives;
        if (actor.Object.Find<OnTapProductionGrow>() is not { } tree) return;
        if (row.Gives == 0) Log.Error($"Nothing grows on {type}: name its fruit in content/tables/grows.tsv");
        else tree._spawnList = [.. Enumerable.Repeat(row.Gives, FruitOnATree)];
        // A grill gives all its snacks at once.
        tree.isSpawnAll = row.Gives is BBQ_hot_dog or BBQ_hamburger or BBQ_steak;
    }

    /// <summary>A thing whose picture shows what is left of its content.</summary>
    internal static ActorStatic Holding(OnTapAction tap, Func<string> rules)
    {
        var actor = new ActorStatic();
        StaticTemplate(actor, default, new ContentVisual { Rules = rules }).Attach(actor);
        return actor.With(Sounding(tap));
    }

    /// <summary>A spout, whose corks fly off when it waters the land.</summary>
    internal static ActorStatic Spout()
    {
        var (actor, visual, puppet) = (new ActorStatic(), new SpriteRendererActorVisual(), new Puppet { Sprite = Art.spout, Clips = ArtClips.Spouts });
        StaticTemplate(actor, [puppet], visual).Attach(actor);
        return actor.With(new OnHydrantTap { _sprite = visual._visual!.Object, _skeleton = puppet, tapAudioAction = GlobalEnums.OneShotSoundType.HydrantActivation });
    }

    internal static ActorStatic With(OnTapAction tap)
    {
        var actor = new ActorStatic();
        StaticTemplate(actor).Attach(actor);
        return actor.With(Sounding(tap));
    }

    // Sets the default sound, which is that of a thing falling to the ground.
    static OnTapAction Sounding(OnTapAction tap)
    {
        if (tap.tapAudioAction == GlobalEnums.OneShotSoundType.None) tap.tapAudioAction = GlobalEnums.OneShotSoundType.PlayGroundFall;
        return tap;
    }

    static string Eggs(OnTapAction nest) => ContentVisual.UpTo(nest.Ammo(), "egg", EggsInANest);

    static ActorStatic Chest(OnTapChest tap)
    {
        var actor = new ActorStatic();
        StaticTemplate(actor, [
            tap._buyGlow = Figure(Art.fx_glow).Put(0, -60).Hidden(),
            tap._animation = new Puppet { Clips = OnTapChest.Clips }.Hidden(),
            tap._lockImage = Figure(Art.icon_lock).Put(-30, -14).Hidden(),
            tap.spawnPosition = Point().Put(0, -50),
        ]).Attach(actor);
        tap.tapAudioAction = GlobalEnums.OneShotSoundType.ChestOpen;
        return actor.With(tap);
    }
}
