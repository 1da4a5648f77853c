namespace Qel.Vo;

/// <summary>Things that hold something and give it when they are tapped.</summary>
static class TapTemplates
{
    const int EggsInANest = 3;

    internal static ActorStatic Chest() => Chest(new());

    internal static ActorStatic DailyChest() => Chest(new OnTapDailyChest());

    internal static ActorStatic Star() => With(new OnTapStar { tapAudioAction = GlobalEnums.OneShotSoundType.quest_progress });

    internal static ActorStatic PurpleStar() => With(new OnTapPurpleStar { tapAudioAction = GlobalEnums.OneShotSoundType.quest_progress });

    /// <summary>Breaks into some of these.</summary>
    internal static ActorStatic Heap(ActorStaticType part) => With(new OnTapSplitParts { _spawnItemType = part, tapAudioAction = GlobalEnums.OneShotSoundType.BonesTap });

    /// <summary>Eggs of all kinds: the next one gives the nest its colours.</summary>
    internal static ActorStatic Nest(ActorStaticType type)
    {
        var tap = new OnTapNest { tapAudioAction = GlobalEnums.OneShotSoundType.PlayGroundFall };
        return Holding(tap, () => Eggs(tap) + (type == ActorStaticType.Nest && tap.Ammo() > 0 ? ActorsStorage.Instance.GetStorageData(tap.SpawnList[0])?.GetIcon()?.Palette : ""));
    }

    internal static ActorStatic SpecialNest()
    {
        var tap = new OnTapSpecialNest { tapAudioAction = GlobalEnums.OneShotSoundType.PlayGroundFall };
        return Holding(tap, () => Eggs(tap));
    }

    /// <summary>Its picture follows what the tap has left.</summary>
    internal static ActorStatic Holding(OnTapAction tap, Func<string> rules)
    {
        var actor = new ActorStatic();
        StaticTemplate(actor, default, new ContentVisual { Rules = rules }).Attach(actor);
        return actor.With(tap);
    }

    internal static ActorStatic With(OnTapAction tap)
    {
        var actor = new ActorStatic();
        StaticTemplate(actor).Attach(actor);
        return actor.With(tap);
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
