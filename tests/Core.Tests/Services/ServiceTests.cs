namespace Core.Tests.Services;

public sealed class ServiceTests : IDisposable
{
    readonly HeadlessHost _game = new(() => new SceneObject());

    public ServiceTests()
    {
        Store.Add(new Dictionary<string, Func<SceneObject>> { ["elsewhere"] = () => new SceneObject() });
        Store.Add(new Dictionary<string, Func<Lamp>> { ["lamp"] = () => new Lamp { IsLit = true } });
        Store.Add(new Dictionary<string, Func<Paint>> { ["paint"] = () => new Paint() });
        Store.Add(new Dictionary<string, Func<Shelf>> { ["shelf"] = () => new Shelf { Books = 7 } });
    }

    public void Dispose()
    {
        ManagersLocator.RemoveAll();
        _game.Dispose();
    }

    sealed class Cook : BaseManager<Cook>
    {
        internal int Cleared;

        public override void Clear() => Cleared++;
    }

    sealed class Porter : SceneLookupSingleton<Porter>;

    sealed class Clerk : SelfCreatingSingleton<Clerk>;

    sealed class Lamp : TemplateSingleton<Lamp>
    {
        internal bool IsLit;

        protected override string TemplateResourcesPath => "lamp";
    }

    [Path("paint")]
    sealed class Paint : DataAssetSingleton<Paint>, IInitable
    {
        internal int Inits;

        public void Init() => Inits++;
    }

    [Path("shelf")]
    sealed class Shelf : Component
    {
        internal int Books;
    }

    enum Colours { [Path("paint")] Red, Grey }

    [Fact]
    public void A_manager_is_there_once_and_is_known_until_the_next_one()
    {
        Assert.Null(Cook.Instance);
        Assert.Contains(typeof(Cook).FullName!, Assert.Throws<ArgumentException>(() => ManagersLocator.Get<Cook>()).Message);

        var first = ManagersLocator.Add<Cook>()!;
        Assert.Null(ManagersLocator.Add<Cook>());
        Assert.Same(first, ManagersLocator.Get<Cook>());

        ManagersLocator.Remove<Cook>(null);
        ManagersLocator.Remove<Cook>(null);
        Assert.Equal(1, first.Cleared);
        Assert.False(ManagersLocator.Exist<Cook>());
        Assert.Same(first, Cook.Instance);

        var second = ManagersLocator.Add<Cook>();
        Assert.Same(second, Cook.Instance);
        ManagersLocator.Remove<IBaseManager>(second);
        Assert.False(ManagersLocator.Exist<Cook>());
    }

    [Fact]
    public void Singletons_of_the_scene_are_found_anew_when_they_were_destroyed()
    {
        Assert.Null(Porter.Instance);
        var porter = new Porter();
        Scene.AllOpen[0].Root.Add(porter);
        Assert.Same(porter, Porter.Instance);
        var clerk = Clerk.Instance;
        Assert.Same(clerk, Clerk.Instance);
        Assert.True(Lamp.Instance is { IsLit: true, Object.IsAwake: true });

        porter.Object.Destroy();
        clerk.Object.Destroy();
        _game.Run();
        Assert.Null(Porter.Instance);
        Assert.NotSame(clerk, Clerk.Instance);
        Assert.True(Clerk.Instance.Object.IsAwake);
    }

    [Fact]
    public void What_a_path_names_is_loaded()
    {
        Assert.Equal(1, Paint.Instance.Inits);
        Assert.Equal(1, Paint.Instance.Inits);
        Assert.NotNull(PathAttributeHelper.LoadFromResources<Paint>(Colours.Red));
        Assert.Contains("Grey", Assert.Throws<ArgumentException>(() => PathAttributeHelper.LoadFromResources<Paint>(Colours.Grey)).Message);

        var shelf = PathAttributeHelper.InstantiateFromResources<Shelf>();
        Assert.Equal(7, shelf.Books);
        Assert.True(shelf.Object.IsAwake);
        Assert.NotSame(shelf, PathAttributeHelper.InstantiateFromResources<Shelf>(shelf));
    }

    [Fact]
    public async Task One_object_of_each_name_survives_a_change_of_scene()
    {
        SceneObject first = new() { Name = "Bell" }, second = new() { Name = "Bell" }, other = new(new Porter()), another = new(new Shelf());
        Scene.AllOpen[0].Root.Add(first, second, other, another);
        Assert.True(PersistentObjectRegistry.AddSingle(first));
        Assert.True(PersistentObjectRegistry.AddSingle(first));
        Assert.False(PersistentObjectRegistry.AddSingle(second));
        Assert.True(PersistentObjectRegistry.AddSingle(other));
        Assert.True(PersistentObjectRegistry.AddSingle(another));       // objects without names are told apart by their classes

        var opened = Scene.Open("elsewhere");
        _game.Run();
        await opened;
        Assert.True(first.IsAwake && other.IsAwake && another.IsAwake);
        Assert.False(second.IsAlive());

        // When the first object was destroyed, another can take its place.
        first.Destroy();
        _game.Run();
        var third = new SceneObject { Name = "Bell" };
        Scene.AllOpen[0].Root.Add(third);
        Assert.True(PersistentObjectRegistry.AddSingle(third));

        var fourth = new SceneObject { Name = "Bell" };
        Scene.AllOpen[0].Root.Add(fourth);
        PersistentObjectRegistry.AddReplace(fourth);
        _game.Run();
        Assert.True(fourth.IsAlive());
        Assert.False(third.IsAlive());
    }

    [Fact]
    public void Routines_without_an_object_end_with_the_scene_and_can_be_started_afterwards()
    {
        var steps = 0;
        var running = GlobalRoutineHolder.StartNewRoutine(Count());
        _game.Run(.05f);
        Assert.True(steps > 1);
        Scene.Open("elsewhere");
        _game.Run();
        Assert.True(running.IsOver);

        steps = 0;
        running = GlobalRoutineHolder.StartNewRoutine(Count());
        _game.Run(.05f);
        GlobalRoutineHolder.StopRoutine(running);
        var before = steps;
        Assert.True(before > 1);
        _game.Run(.05f);
        Assert.Equal(before, steps);

        IEnumerator<Wait> Count()
        {
            for (; ; steps++) yield return Wait.Frame;
        }
    }
}
