/*
 * Runs sequences of tweens and calls from a table and compares the log of their calls, with times,
 * and the last position of one moving part. Runs makes the game and the sequence, lets the table's
 * function fill it, and starts Wait, which logs the end however it comes about. The functions get
 * the test instance as an argument, since the table is static and the part, the log and the
 * sequence belong to one run.
 */
using System.Numerics;

namespace Engine.Tests;

/// <summary>Expected: the position of a part that moves to the right, and the calls, in tenths of a second.</summary>
public sealed class SequenceTests
{
    readonly SceneObject _part = new();
    readonly List<string> _lines = [];
    Sequence _sequence = null!;
    int _rounds;

    /// <summary>
    /// Rounds the game clock to whole tenths, so small differences from the length of a frame do
    /// not show in the log.
    /// </summary>
    void Say(string what) => _lines.Add($"{what} {Clock.Seconds * 10:0}");

    /// <summary>
    /// NaN leaves an axis alone, so x is the one value that moves; the linear ease keeps it in step
    /// with time.
    /// </summary>
    Tween Move(float to, float tenths) => _part.MoveTo(new(to, float.NaN, float.NaN), tenths / 10).Ease(Ease.Linear);

    /// <summary>
    /// Both calls stand at the same moment. Restarting or killing in the first must cut off the
    /// second, so "never" may not appear in the log. With three rounds of two tenths, the turns
    /// come at 2, 4 and 6.
    /// </summary>
    Sequence Again(int rounds, Action<Sequence> end)
    {
        _sequence.Call(() => { Say("turn"); if (++_rounds < rounds) _sequence.Restart(); else end(_sequence); });
        return _sequence.Call(() => Say("never"));
    }

    /// <summary>
    /// Join starts a part where the last one started: after moves of 2 and 4 tenths, a joined tween
    /// with a delay of 1 and a length of 1 ends at 2 + 1 + 1 = 4. In the swing, the call at 1 is
    /// passed over on the way back from 2 to 4 and comes again at 5.
    /// </summary>
    static readonly Dictionary<string, (Func<SequenceTests, Sequence> Build, string Lines, float End)> _all = new()
    {
        ["one after the other"] = (t => t._sequence.Append(t.Move(2, 2)).Call(() => t.Say("half")).Append(t.Move(6, 4)), "half 2, done 6, end 6", 6),
        ["joined at the start of the last"] = (t => t._sequence.Append(t.Move(1, 2)).Append(t.Move(5, 4)).Join(Tween.Value(null, () => 0, _ => { }, 1, .1f).Delay(.1f).OnComplete(() => t.Say("joined"))), "joined 4, done 6, end 6", 5),
        ["joined to a call and to a wait"] = (t => t._sequence.Wait(.2f).Join(t.Move(1, 1).OnComplete(() => t.Say("a"))).Call(() => t.Say("b")).Join(t.Move(2, 1).OnComplete(() => t.Say("c"))), "a 1, b 2, c 3, done 3, end 3", 2),
        ["a delay pushes what follows"] = (t => t._sequence.Append(t.Move(1, 1).Delay(.3f).OnBegin(() => t.Say("begin"))).Call(() => t.Say("after")), "begin 3, after 4, done 4, end 4", 1),
        ["inserted and missing ones"] = (t => t._sequence.Append(null).Insert(.3f, t.Move(3, 1)).Insert(0, t.Move(1, 1)).Join(null).Call(.2f, () => t.Say("call")), "call 2, done 4, end 4", 3),
        ["nested, with its own delay and ease"] = (t => t._sequence.Append(new Sequence().Append(t.Move(4, 2)).Call(() => t.Say("in")).Delay(.1f).Ease(x => x * x)).Append(t.Move(5, 1)), "in 3, done 4, end 4", 5),
        ["no length at all"] = (t => t._sequence.Call(() => t.Say("a")).Append(t.Move(7, 0).OnComplete(() => t.Say("b"))).Call(() => t.Say("c")), "a 0, b 0, c 0, done 0, end 0", 7),
        ["a negative length counts as a positive one"] = (t => t._sequence.Append(t.Move(2, -2)), "done 2, end 2", 2),
        ["two on one value: the last wins"] = (t => t._sequence.Append(t.Move(1, 3)).Join(t.Move(8, 3)), "done 3, end 3", 8),
        ["three rounds"] = (t => t._sequence.Append(t.Move(1, 1)).Call(() => t.Say("turn")).Loop(3), "turn 1, turn 2, turn 3, done 3, end 3", 1),
        ["there and back: calls only on the way there"] = (t => t._sequence.Append(t.Move(1, 1)).Call(() => t.Say("turn")).Append(t.Move(3, 1)).Swing(3), "turn 1, turn 5, done 6, end 6", 3),
        ["an endless one inside takes one round"] = (t => t._sequence.Append(t.Move(1, 1).Swing()).Append(Tween.Value(null, () => 0, _ => { }, 1, .2f)), "done 3, end 3", 1),
        ["killed in its last call"] = (t => t.Again(1, s => s.Kill()), "turn 2, end 2", 2),
        ["restarts itself, then is killed inside"] = (t => t.Again(3, s => s.Kill()), "turn 2, turn 4, turn 6, end 6", 2),
        ["completed in its own call"] = (t => t._sequence.Call(.1f, () => t._sequence.Complete()).Call(.2f, () => t.Say("late")), "late 1, done 1, end 1", 2),
        ["killed by a part's end, with all by the same name"] = (t => t._sequence.Id("x").Append(t.Move(3, 1).OnComplete(() => Tween.KillAll("x"))).Call(() => t.Say("never")), "end 3", 3),
        ["restarts itself when it is complete"] = (t => t._sequence.OnComplete(() => { if (++t._rounds < 3) t._sequence.Restart(); }), "done 2, done 4, done 6, end 6", 2),
        ["killed before it reads its start"] = (t => t._sequence.Append(t.Move(3, 1).OnBegin(() => t._sequence.Kill())), "end 2", 2),
        ["a call that fails is logged, the rest goes on"] = (t => t._sequence.Call(() => throw new("oh")).Append(t.Move(3, 1)), "done 1, end 1", 3),
    };

    public static TheoryData<string> Names => [.. _all.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public async Task Runs(string name)
    {
        using var game = new HeadlessHost(() => new(null, [_part]));
        _sequence = new Sequence(_part).OnComplete(() => Say("done"));
        var (build, lines, end) = _all[name];
        // The name of a case steers the run: with "kill" or "complete" in it, a move to 2 in two
        // tenths goes in first, which is why those logs begin later than their own functions
        // suggest. Renaming a case can therefore change its result.
        if (name.Contains("kill") || name.Contains("complete")) _sequence.Append(Move(2, 2));
        // Waiting begins before any time passes, so that even a sequence without length has
        // someone waiting for its end.
        var waiting = Wait(build(this));
        game.Run(2);

        Assert.Equal(lines, string.Join(", ", _lines));
        Assert.Equal(end, _part.Position.X, .001f);
        // The word "fails" in the name lets one logged error pass.
        Assert.Equal(name.Contains("fails") ? 1 : 0, game.Errors.Count);
        // Brings out an exception from the waiting task, which would otherwise go unseen.
        await waiting;
    }

    async Task Wait(Sequence sequence)
    {
        await sequence.End;
        Say("end");
    }
}
