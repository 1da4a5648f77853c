using Engine;
using static Engine.Side;
using static Engine.Words;

/// <summary>A small island with a bird that hops when it is asked to.</summary>
sealed class Meadow : Component
{
    static readonly (string Name, float X, float Y)[] _things =
    [
        ("old-tree-2", -1, -2), ("flower-bush-4", 1, -2), ("birdhouse-2", -2, -1), ("flower-bush-6", 2, -1), ("fruit-tree-5", -2, 1), ("nest-eggs", 2, 1), ("rock-3", 0, 2), ("flower-bush-2", -1, 2),
    ];

    readonly Puppet _bird = new() { Sprite = new("duck-3"), Clip = Sway };
    readonly Button _hop = new();

    public Meadow()
    {
        Drawing.Layers = ["sea", "ground", ""];
        Drawing.GroundLayer = "ground";
        Build(Layers(
        [
            new Camera { Size = 5.4f },
            Island(),
            _bird.Put(0, 30),
            new Canvas().Holding([_hop.Holding([new Picture { Sprite = new("ui-button-primary"), Slice = 24 }.Fill(), new Text { Content = "Hop!", Size = 26, Outline = 0x1B4B82 }]).At(Bottom, 0, 36).Size(200, 64)]),
        ]));
    }

    protected override void OnCreated() => _hop.Click += () =>
    {
        new Sound("ButtonClick").Play();
        Run(Hop());
    };

    IEnumerator<Wait> Hop()
    {
        _hop.Interactable = false;
        new Sound("VoiceDuck").Play();
        var ground = _bird.Object.Position;
        for (var time = 0f; time < .5f; time += Clock.Delta)
        {
            _bird.Object.Position = ground + new System.Numerics.Vector3(0, MathF.Sin(time / .5f * MathF.PI) * .8f, 0);
            yield return Wait.Frame;
        }
        _bird.Object.Position = ground;
        _hop.Interactable = true;
    }

    static PuppetClip Sway()
    {
        PuppetPart torso = new("torso"), near = new("leg-near"), far = new("leg-far");
        return new(1.6, [torso.MoveY(0, (-3, .8), (0, 1.6)), near.Turn(0, (2, .8), (0, 1.6)), far.Turn(0, (-2, .8), (0, 1.6))]);
    }

    static SceneObject Island()
    {
        var island = new SceneObject();
        island.Add(new Figure { Sprite = new("sea"), Layer = "sea", Repeat = new(8, 10) });
        for (var y = -3; y <= 3; y++)
            for (var x = -3; x <= 3; x++)
            {
                if (Math.Abs(x) + Math.Abs(y) > 4) continue;
                Add("shore-shallow", "sea", 1, x, y);
                Add("shore-foam", "sea", 2, x, y);
                Add("tile-side", "sea", 3, x, y);
                Add((x + y) % 2 == 0 ? "tile-grass-a" : "tile-grass-b", "ground", 0, x, y);
            }
        foreach (var (name, x, y) in _things) Add(name, "", 0, x, y);
        return island;

        void Add(string name, string layer, int order, float x, float y) =>
            island.Add(new Figure { Sprite = new(name), Layer = layer, Order = order }.Put((x - y) * 128, (x + y) * 80));
    }
}
