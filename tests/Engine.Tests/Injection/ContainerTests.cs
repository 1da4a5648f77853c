/*
 * Checks how the container makes, fills and disposes objects that need each other. Constructor
 * parameters must be ready before an object exists, while members marked with Inject can be filled
 * afterwards, so a circle works through fields but not through constructors. The last test does
 * this inside a game, where an Installer passes the container to a function that adds the
 * components.
 */
using Engine;

namespace Engine.Tests;

public sealed class ContainerTests
{
    sealed class Nest
    {
        [Inject] readonly Bird _bird = null!;
        public Bird Bird => _bird;
    }

    class Animal
    {
        /// <summary>
        /// This field is private to the base class, so Bird has a home only if the container also
        /// goes through the base types of what it fills.
        /// </summary>
        [Inject] readonly Nest _home = null!;
        public Nest Home => _home;
    }

    sealed class Bird : Animal, IDisposable
    {
        public List<string> Calls { get; } = [];
        /// <summary>
        /// The first test adds no Cat, and as the parameter is nullable the call goes ahead with
        /// null, which gives "met True False".
        /// </summary>
        [Inject] void Meet(Nest nest, Cat? cat) => Calls.Add($"met {nest != null} {cat != null}");
        public void Dispose() => Calls.Add("disposed");
    }

    sealed class Cat;

    /// <summary>
    /// New takes colour from its argument and nest from the container, and spots keeps its default,
    /// hence "blue True 3".
    /// </summary>
    sealed class Egg(string colour, Nest nest, int spots = 3)
    {
        public string Text => $"{colour} {nest.Bird != null} {spots}";
    }

    sealed class Seeker(Chicken other) { public Chicken Other => other; }
    sealed class Chicken(Seeker other) { public Seeker Other => other; }

    sealed class Keeper : Component
    {
        [Inject] readonly Guide _guide = null!;
        [Inject] readonly Cat _cat = null!;
        public Guide Guide => _guide;
        public Cat Cat => _cat;
    }

    sealed class Guide : Component
    {
        [Inject] readonly Keeper _keeper = null!;
        public Keeper? MetWhenCreated { get; private set; }
        /// <summary>
        /// Keeps what _keeper holds at this moment; if the field were filled later, null would stay
        /// here.
        /// </summary>
        protected override void OnCreated() => MetWhenCreated = _keeper;
    }

    sealed class Installer(Action<Container> install) : Component, IInstaller
    {
        public void Install(Container container) => install(container);
    }

    [Fact]
    public void Things_that_need_each_other_are_made_once_filled_and_disposed()
    {
        var container = new Container();
        container.Add(c => new Nest());
        container.Add(c => c.New<Bird>());

        var bird = container.Get<Bird>();

        Assert.Same(bird, bird.Home.Bird);
        Assert.Same(bird.Home, container.Get<Nest>());
        Assert.Equal(["met True False"], bird.Calls);
        Assert.Equal("blue True 3", container.New<Egg>("blue").Text);
        container.Dispose();
        Assert.Equal("disposed", bird.Calls[^1]);
    }

    [Fact]
    public void An_error_names_what_cannot_be_created()
    {
        var container = new Container();
        container.Add(c => c.New<Seeker>());
        container.Add(c => c.New<Chicken>());
        Assert.Contains("is needed to make itself", Assert.Throws<InvalidOperationException>(container.Get<Seeker>).Message);
        Assert.Contains("Nest", Assert.Throws<InvalidOperationException>(container.Get<Nest>).Message);
        Assert.Null(container.Find<Nest>());
    }

    [Fact]
    public void Components_in_a_circle_are_filled_before_they_wake_and_a_missing_member_is_logged()
    {
        var keeper = new Keeper();
        using var game = new HeadlessHost(() => new SceneObject(new Installer(container =>
        {
            container.Add(keeper);
            container.Add(_ => new Guide(), atOnce: true);
        }), [keeper]));

        Assert.Same(keeper, keeper.Guide.MetWhenCreated);
        Assert.True(keeper.Guide.Object.IsAwake);
        // No Cat was added and _cat is not nullable, so one error is logged, yet the game starts
        // and _guide is filled.
        Assert.Contains("Keeper._cat needs Cat", Assert.Single(game.Errors));
    }
}
