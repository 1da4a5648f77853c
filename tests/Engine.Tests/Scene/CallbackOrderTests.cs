using Engine;

namespace Engine.Tests;

/// <summary>A parent "a" with a child "b" is added to a running scene, and one callback changes the tree. Expected: all callbacks, with | between the frames.</summary>
public sealed class CallbackOrderTests
{
    readonly List<string> _lines = [];
    readonly Dictionary<string, Part> _parts = [];
    readonly SceneObject _porch = new() { Name = "porch" }, _cellar = new() { Name = "cellar", Active = false };
    string _when = "", _what = "";

    sealed class Part(CallbackOrderTests test, string name) : Component, IFixedStep, IFrame, ILateFrame
    {
        protected override void OnCreated() => test.Note(name, "created");
        protected override void OnEnabled() => test.Note(name, "enabled");
        protected override void OnStarted() => test.Note(name, "started");
        protected override void OnDisabled() => test.Note(name, "disabled");
        protected override void OnDestroyed() => test.Note(name, "destroyed");
        public void OnFixedStep() => test.Note(name, "step");
        public void OnFrame() => test.Note(name, "frame");
        public void OnLateFrame() => test.Note(name, "late");
    }

    [Theory]
    [InlineData("", "", "a created, b created, a enabled, b enabled | a started, b started, a step, b step, a frame, b frame, a late, b late")]
    // A part that is deactivated before its turn gets no call.
    [InlineData("a created", "a sleeps", "a created |")]
    [InlineData("a enabled", "a sleeps", "a created, b created, a enabled, a disabled |")]
    [InlineData("a enabled", "b sleeps", "a created, b created, a enabled | a started, a step, a frame, a late")]
    [InlineData("a started", "b sleeps", "a created, b created, a enabled, b enabled | a started, b disabled, a step, a frame, a late")]
    [InlineData("a frame", "a sleeps", "a created, b created, a enabled, b enabled | a started, b started, a step, b step, a frame, a disabled, b disabled")]
    [InlineData("b late", "a sleeps", "a created, b created, a enabled, b enabled | a started, b started, a step, b step, a frame, b frame, a late, b late, a disabled, b disabled")]
    // A disabled component is still created.
    [InlineData("a created", "b switches off", "a created, b created, a enabled | a started, a step, a frame, a late")]
    [InlineData("a created", "a switches off", "a created, b created, b enabled | b started, b step, b frame, b late")]
    // All components are created before any is enabled.
    [InlineData("b created", "a switches on", "a created, b created, a enabled, b enabled | a started, b started, a step, b step, a frame, b frame, a late, b late")]
    // Destruction takes effect at the end of the frame; until then everything works on.
    [InlineData("a created", "a ends", "a created, b created, a enabled, b enabled | a started, b started, a step, b step, a frame, b frame, a late, b late, a disabled, b disabled, b destroyed, a destroyed")]
    [InlineData("a frame", "b ends", "a created, b created, a enabled, b enabled | a started, b started, a step, b step, a frame, b frame, a late, b late, b disabled, b destroyed")]
    [InlineData("b late", "a ends", "a created, b created, a enabled, b enabled | a started, b started, a step, b step, a frame, b frame, a late, b late, a disabled, b disabled, b destroyed, a destroyed")]
    [InlineData("b frame", "b is removed alone", "a created, b created, a enabled, b enabled | a started, b started, a step, b step, a frame, b frame, a late, b late, b disabled, b destroyed")]
    // A move between active parents causes no calls. The cellar is inactive.
    [InlineData("a created", "b moves to the porch", "a created, b created, a enabled, b enabled | a started, b started, a step, b step, a frame, b frame, a late, b late")]
    [InlineData("a created", "b moves to the cellar", "a created, a enabled | a started, a step, a frame, a late")]
    [InlineData("a frame", "a moves to the cellar", "a created, b created, a enabled, b enabled | a started, b started, a step, b step, a frame, a disabled, b disabled")]
    // A part added in a callback is created and enabled at once, but gets frames only after it was started.
    [InlineData("a enabled", "c is added", "a created, b created, a enabled, c created, c enabled, b enabled | a started, c started, b started, a step, c step, b step, a frame, c frame, b frame, a late, c late, b late")]
    [InlineData("a frame", "c is added", "a created, b created, a enabled, b enabled | a started, b started, a step, b step, a frame, c created, c enabled, b frame, a late, b late")]
    // When the parent is activated again inside the deactivation, each part is disabled and enabled once.
    [InlineData("a disabled", "a wakes", "a created, b created, a enabled, b enabled | a started, b started, a step, b step, a frame, b frame, a late, b late | a disabled, a enabled, b disabled, b enabled")]
    public void Callbacks_come_in_their_order_whatever_they_do(string when, string what, string expected)
    {
        (_when, _what) = (when, what);
        using var game = new HeadlessHost(() => new SceneObject(null, [_porch, _cellar]));
        game.Run();
        var a = new SceneObject(New("a"), [New("b")]);

        _porch.Add(a);
        _lines.Add("|");
        game.Run();
        if (when == "a disabled")
        {
            _lines.Add("|");
            a.Active = false;
        }

        Assert.Equal(expected, string.Join(", ", _lines).Replace(", |", " |").Replace("| ,", "|").Replace("|, ", "| "));
        Assert.Empty(game.Errors);
    }

    [Fact]
    public void A_failing_callback_is_logged_and_nobody_else_misses_a_call()
    {
        (_when, _what) = ("a created", "a fails");
        using var game = new HeadlessHost(() => new SceneObject(New("a"), [New("b")]));
        game.Run();
        Assert.Contains("b late", _lines);
        Assert.Contains("a fails", Assert.Single(game.Errors));
    }

    Part New(string name) => _parts[name] = new(this, name);

    void Note(string name, string callback)
    {
        _lines.Add($"{name} {callback}");
        if (_lines[^1] != _when) return;
        _when = "";
        var part = _parts.GetValueOrDefault(_what[..1]);
        switch (_what[2..])
        {
            case "sleeps": part!.Object.Active = false; break;
            case "wakes": part!.Object.Active = true; break;
            case "switches off": part!.Enabled = false; break;
            case "switches on": part!.Enabled = true; break;
            case "ends": part!.Object.Destroy(); break;
            case "is removed alone": part!.Remove(); break;
            case "moves to the porch": part!.Object.MoveUnder(_porch); break;
            case "moves to the cellar": part!.Object.MoveUnder(_cellar); break;
            case "is added": _parts["a"].Object.Add(New("c")); break;
            default: throw new InvalidOperationException(_what);
        }
    }
}
