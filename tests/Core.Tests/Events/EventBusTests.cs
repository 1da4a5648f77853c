/*
 * Tests the event bus: On subscribes an owner to one event class, Invoke calls the observers
 * before it returns, and ClearEventObservers removes an owner's subscriptions. Most tests change
 * the observers while an event is being raised, and compare the order of names in _heard with the
 * expected one. The rest cover destroyed owners and the tasks and routines that wait for an event.
 * The host supplies the scene and the frames, and collects the exceptions of listeners in Errors.
 */
namespace Core.Tests.Events;

public sealed class EventBusTests : IDisposable
{
    readonly HeadlessHost _game = new(() => new SceneObject());
    readonly List<string> _heard = [];

    public void Dispose()
    {
        // Subscriptions made with this as the owner belong to no scene object, so they are removed
        // by hand.
        EventObserversDisposer.ClearEventObservers(this);
        _game.Dispose();
    }

    class Rung : EventBase;

    sealed class RungTwice : Rung;

    /// <summary>A listener that notes its name for each event, and may then do something.</summary>
    sealed class Ear(string name, List<string> heard, Action<Ear>? then = null) : Component
    {
        /// <summary>
        /// The handler is a method of the ear itself, so a renewed subscription has the same target
        /// as the one before. Renew, further down, covers the opposite case.
        /// </summary>
        internal void Listen() => this.On<Rung>(OnRung);

        internal void Leave() => EventObserversDisposer.ClearEventObservers(this);

        void OnRung(Rung e)
        {
            heard.Add(name);
            then?.Invoke(this);
        }
    }

    /// <summary>
    /// Puts the ear into the scene before it listens. Subscription order is calling order, so the
    /// order of Add calls decides what Ring returns.
    /// </summary>
    Ear Add(string name, Action<Ear>? then = null)
    {
        var ear = new Ear(name, _heard, then);
        Scene.AllOpen[0].Root.Add(ear);
        ear.Listen();
        return ear;
    }

    /// <summary>
    /// Works without running a frame, because Invoke calls the listeners directly. The result holds
    /// the names in the order of the calls, and is empty if nobody heard.
    /// </summary>
    string Ring()
    {
        _heard.Clear();
        new Rung().Invoke();
        return string.Join(' ', _heard);
    }

    /// <summary>Columns: what the second of three listeners does when it is called, who hears that event, and who hears the next.</summary>
    [Theory]
    [InlineData("nothing", "a b c", "a b c")]
    [InlineData("leaves", "a b c", "a c")]
    [InlineData("sends the first away", "a b c", "b c")]
    [InlineData("sends the last away", "a b", "a b")]
    [InlineData("sends all away", "a b", "")]
    [InlineData("brings another", "a b c d", "a b c d")]
    [InlineData("comes anew", "a b c", "a c b")]
    [InlineData("lets the last come anew", "a b c", "a b c")]
    [InlineData("is destroyed", "a b c", "a c")]
    [InlineData("fails", "a b c", "a b c")]
    public void Observers_may_change_while_they_are_called(string what, string thisTime, string nextTime)
    {
        // Limits the change to the first event, so the second Ring shows its lasting effect. Two
        // cases show the rule for coming anew: b, already called, is not called again and moves to
        // the end ("a c b"), while c, renewed before its turn, still hears the current event.
        var isFirst = true;
        Ear a = Add("a"), b = null!, c = null!;
        // The callback reads b and c when it is called, not when it is made, so it sees the ears
        // assigned on this line and the next.
        b = Add("b", _ => { if (isFirst) Change(); });
        c = Add("c");

        Assert.Equal(thisTime, Ring());
        // Ends the frame, which is when a destroyed ear is really forgotten.
        _game.Run();
        Assert.Equal(nextTime, Ring());
        // A listener's exception goes to the host's errors and does not stop the ones after it.
        Assert.Equal(what == "fails" ? 1 : 0, _game.Errors.Count);
        foreach (var ear in Scene.All<Ear>()) ear.Leave();

        void Change()
        {
            isFirst = false;
            switch (what)
            {
                case "leaves": b.Leave(); break;
                case "sends the first away": a.Leave(); break;
                case "sends the last away": c.Leave(); break;
                case "sends all away": a.Leave(); b.Leave(); c.Leave(); break;
                case "brings another": Add("d"); break;
                case "comes anew": b.Leave(); b.Listen(); break;
                case "lets the last come anew": c.Leave(); c.Listen(); break;
                case "is destroyed": b.Object.Destroy(); break;
                case "fails": throw new InvalidOperationException("deaf");
            }
        }
    }

    /// <summary>Listeners subscribe, leave, renew and raise the event again at random while they are called.</summary>
    [Fact]
    public void Who_stays_hears_each_event_once_whatever_the_others_do()
    {
        // The seed fixes the sequence of choices, so a failing round can be repeated by itself.
        for (var seed = 0; seed < 300; seed++)
        {
            var random = new Random(seed);
            var ears = new List<Ear>();
            var listening = new HashSet<Ear>();
            // One entry for each raise still under way, the innermost on top: who heard it, and
            // who left at any moment during it.
            var raises = new Stack<(List<Ear> Heard, HashSet<Ear> Left)>();
            for (var i = 0; i < 8; i++) Come(NewEar());
            for (var i = 0; i < 4; i++) Raise();
            // Otherwise the ears of this round would go on listening in the next one.
            foreach (var ear in ears) ear.Leave();

            void Raise()
            {
                var before = listening.ToList();
                raises.Push(([], []));
                new Rung().Invoke();
                var (heard, left) = raises.Pop();
                Assert.Distinct(heard);
                // Whoever listened at the start and did not leave in between must have been
                // called. Ears that came later may hear the event or not, but the line above
                // allows each of them one call at most.
                Assert.Empty(before.Except(left).Except(heard));
            }

            void OnHeard(Ear ear)
            {
                // An ear that has left must not be called any more. An exception thrown here is
                // caught by the bus like that of any listener, so a failure shows up in the check
                // of Errors after the loop.
                Assert.Contains(ear, listening);
                raises.Peek().Heard.Add(ear);
                // The numbers 6 and 7 do nothing, as do 4 and 5 when their limit is reached. The
                // limits of 20 ears and three nested raises keep a round from growing without end.
                switch (random.Next(8))
                {
                    case 0: Go(ear); break;
                    case 1: Go(ears[random.Next(ears.Count)]); break;
                    case 2: Go(ear); Come(ear); break;
                    case 3: var other = ears[random.Next(ears.Count)]; Go(other); Come(other); break;
                    case 4 when ears.Count < 20: Come(NewEar()); break;
                    case 5 when raises.Count < 3: Raise(); break;
                }
            }

            Ear NewEar()
            {
                var ear = new Ear("", [], OnHeard);
                ears.Add(ear);
                return ear;
            }

            void Come(Ear ear)
            {
                listening.Add(ear);
                ear.Listen();
            }

            void Go(Ear ear)
            {
                ear.Leave();
                // The ear is noted in the outer raises too, since they also may no longer count on
                // calling it. One that was not listening is not noted.
                if (listening.Remove(ear)) foreach (var (_, left) in raises) left.Add(ear);
            }
        }
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void Who_renews_itself_at_each_event_hears_it_once()
    {
        Add("a", ear =>
        {
            ear.Leave();
            ear.Listen();
        });
        var times = 0;
        // Subscribes the test itself beside "a". Each call replaces the subscription by one with a
        // new target and the next number, so times would run past 2 if a fresh subscription heard
        // the event that created it.
        Renew();
        Assert.Equal("a", Ring());
        Assert.Equal("a", Ring());
        Assert.Equal(2, times);
        _heard.Clear();

        // The lambda captures a variable, so each subscription has another target.
        void Renew()
        {
            EventObserversDisposer.ClearEventObservers(this);
            var next = times + 1;
            this.On<Rung>(_ =>
            {
                times = next;
                Renew();
            });
        }
    }

    [Fact]
    public void Who_comes_in_place_of_another_hears_the_event_that_brought_it()
    {
        var (first, second) = (new object(), new object());
        // The owners differ here, so second is a newcomer rather than a renewal, and it hears the
        // event during which it came.
        Listen(first, "first", () =>
        {
            EventObserversDisposer.ClearEventObservers(first);
            Listen(second, "second", () => { });
        });
        Assert.Equal("first second", Ring());
        EventObserversDisposer.ClearEventObservers(second);

        void Listen(object owner, string name, Action then) => owner.On<Rung>(_ =>
        {
            _heard.Add(name);
            then();
        });
    }

    [Fact]
    public void An_event_inside_an_event_works_on_the_same_list()
    {
        // Only the outermost call of a raises the inner event. That one calls a, b and c, and b
        // leaves during it; after the "|" the outer raise goes on with c alone, because both work
        // on the same list.
        var depth = 0;
        Ear b = null!;
        Add("a", _ =>
        {
            if (depth++ > 0) return;
            new Rung().Invoke();
            _heard.Add("|");
        });
        b = Add("b", _ => b.Leave());
        Add("c");
        Assert.Equal("a a b c | c", Ring());
    }

    [Fact]
    public void Only_the_exact_class_is_observed()
    {
        Add("a");
        // RungTwice derives from Rung, yet its event must not reach the observers of Rung.
        new RungTwice().Invoke();
        Assert.Empty(_heard);
    }

    [Fact]
    public void A_destroyed_owner_is_forgotten_even_behind_a_handler_written_in_place()
    {
        var owner = new Ear("owner", _heard);
        Scene.AllOpen[0].Root.Add(owner);
        var name = "in place";
        // The lambda's target is a closure and not the ear, so the bus can tell that the owner is
        // destroyed only from the owner given to On.
        owner.On<Rung>(_ => _heard.Add(name));
        Assert.Equal("in place", Ring());
        owner.Object.Destroy();
        Assert.Equal("in place", Ring());              // destroyed objects hear events until the frame ends
        _game.Run();
        Assert.Equal("", Ring());
    }

    [Fact]
    public void A_task_goes_on_inside_the_raise_that_it_waits_for_and_hears_each_event_once()
    {
        var count = 0;
        // Runs up to its first await at once, so the task already listens when Ring is called.
        Wait().Forget();
        Ring();
        Assert.Equal(1, count);
        Ring();
        Ring();
        Assert.Equal(3, count);

        async Task Wait()
        {
            while (count < 3)
            {
                // The code after this line runs inside the raise, and the loop then waits anew
                // during the same event. If that wait took the same event, count would be 3 after
                // the first Ring.
                await AsyncTaskHelper.WaitForEvent<Rung>();
                count++;
            }
        }
    }

    [Fact]
    public async Task A_wait_takes_the_first_event_that_fits_and_keeps_nobody_from_hearing_it()
    {
        var task = AsyncTaskHelper.WaitForEvent<OnLevelLoaded>(e => e.ID == 3);
        var heard = new List<int>();
        this.On<OnLevelLoaded>(e => heard.Add(e.ID));
        // Levels 1 and 2 do not fit, 3 ends the wait, and 4 comes too late to change its result.
        for (var level = 1; level <= 4; level++) new OnLevelLoaded(level).Invoke();
        Assert.True(task.IsCompleted);
        Assert.Equal(3, (await task).ID);
        Assert.Equal([1, 2, 3, 4], heard);
    }

    [Fact]
    public void A_routine_waits_for_an_event()
    {
        var steps = 0;
        Routine.Start(Steps());
        _game.Run(.1f);
        Assert.Equal(0, steps);
        Ring();
        // Unlike a task, a routine does not go on inside the raise but in the next frame.
        Assert.Equal(0, steps);
        _game.Run();
        Assert.Equal(1, steps);

        IEnumerator<Wait> Steps()
        {
            yield return new WaitForEventFromBus<Rung>();
            steps++;
        }
    }

    [Fact]
    public void Waiting_for_a_picture_ends_with_the_thing_that_shows_it()
    {
        // Both figures begin without a sprite. One wait must end because a sprite arrives, the
        // other because its figure is destroyed, or it would wait for ever.
        var (shown, gone) = (new Figure(), new Figure());
        Scene.AllOpen[0].Root.Add(shown, gone);
        var (first, second) = (AsyncTaskHelper.WaitForSpriteLoad(shown), AsyncTaskHelper.WaitForSpriteLoad(gone));
        _game.Run(.1f);
        Assert.False(first.IsCompleted || second.IsCompleted);
        shown.Sprite = new("duck-3");
        gone.Object.Destroy();
        _game.Run(.1f);
        Assert.True(first.IsCompleted && second.IsCompleted);
    }
}
