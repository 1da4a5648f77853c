namespace Interaction.Tests.Life;

/// <summary>Every type of thing and mover is put on a lawn of the camp, used, and still there after a restart.</summary>
public sealed class KindsTests : FieldTest
{
    const int Side = 48;

    public KindsTests() : base([.. Enumerable.Repeat(new string('.', Side), Side)]) => TimeController.IsGameplayPaused = true;

    static IEnumerable<ActorStaticType> Things => Enum.GetValues<ActorStaticType>().Where(type => ActorConfigStorage.Instance.GetStaticObject(type) != null);
    static IEnumerable<ActorDynamicType> Movers => Enum.GetValues<ActorDynamicType>().Where(type => ActorConfigStorage.Instance.GetDynamicObject(type) != null);

    [Fact]
    public void Each_can_be_put_down_waited_for_and_used_without_a_fault()
    {
        var (faults, known, middle) = (new List<string>(), 0, new Cell(Side / 2, Side / 2));
        foreach (var record in Things.Select(type => Filled(type, middle)).Concat<ActorItemData>(Movers.Select(type => Mover(type, middle))))
        {
            var actor = Layer.AddItemToGame(record, SpawnCause.Undefined);
            if (actor == null) faults.Add($"{record} cannot be made");
            foreach (var seconds in (int[])[1, 400, 4000])
            {
                new TimeTickEvent(seconds).Invoke();
                Game.Run(.2f);
                Use(actor);
            }
            faults.AddRange(Played.Errors.Skip(known).Select(error => $"{record}: {error}"));
            known = Played.Errors.Count();
            // Clears twice, since some things leave others behind.
            for (var i = 0; i < 2; i++) Layer.Clear();
        }
        Assert.Empty(faults);
    }

    [Fact]
    public void All_are_there_again_after_a_restart()
    {
        var free = new Queue<Cell>(from y in Enumerable.Range(0, Side / 2) from x in Enumerable.Range(0, Side / 2) select new Cell(x * 2, y * 2));
        foreach (var type in Things) Layer.AddItemToGame(Filled(type, free.Dequeue()), SpawnCause.Undefined);
        foreach (var type in Movers) Layer.AddItemToGame(Mover(type, new((int)type % Side, (int)type % 7)), SpawnCause.Undefined);
        Assert.Empty(FieldLedger.ChangedByRestart(Played));
        Assert.Empty(Played.Errors);
    }

    // Fills things whose content comes from the reward that gives them.
    static StaticItemData Filled(ActorStaticType type, Cell cell)
    {
        var record = ActorDataCreator.GenerateStaticItemData(cell, type);
        if (record is StaticSpawnerItemData { SpawnList.Count: 0 } holder && ActorConfigStorage.Instance.GetStaticObject(type) is { Drop_ID: 0 }) holder.AddToSpawn(ActorStaticType.Coin_bronze);
        if (record is DailyChestItemData chest) chest.DropId = ActorConfigStorage.Instance.GetStaticObject(ActorStaticType.Chest_wooden_1)!.Drop_ID;
        return record;
    }

    static DynamicItemData Mover(ActorDynamicType type, Cell cell) => ActorDataCreator.GenerateDynamicItemData(type, Layer.CellConverter.CellToWorld(cell));

    void Use(Actor? actor)
    {
        if (actor is { IsGone: false }) actor.OnTapAction();
        Game.Run(.2f);
        for (var i = 0; i < 5 && UIManager.Instance.GetTopWindow() is not (null or GameSceneUI); i++)
        {
            Game.Type(ConsoleKey.Escape);
            Game.Run(.2f);
        }
    }
}
