/*
 * Runs a facade operation through its whole life with a module defined at the bottom: configure,
 * start, do the work, hand the result to a callback. Count starts the operation through Factory,
 * which builds it around a piece of work or around an exception. Nothing runs until
 * HandleResultAsync is called; then the count goes to the success callback or the error to the
 * other one. Both Note methods write into _calls, so its content shows which callback ran, how
 * often and in what order.
 */
using Gaming.Facade;
using Gaming.Facade.Configuration;
using Gaming.Facade.Internal;

/// <summary>A small module whose one operation counts in its state.</summary>
public sealed class OperationTests
{
    readonly GamingServicesV1 _facade = new();
    readonly List<string> _calls = [];

    [Fact]
    public async Task Before_configuring_only_the_error_handler_is_called()
    {
        await Count().HandleResultAsync(Note, Note);

        // Assert.Single also proves that the success callback stayed silent.
        Assert.Equal("GamingServicesV1 V1 are not configured yet. Call GamingServices.V1.Configure before using them.", Assert.Single(_calls));
    }

    [Fact]
    public async Task Invalid_defaults_are_told_at_the_start_and_a_refused_configuration_changes_nothing()
    {
        // Folder is empty by default, so the settings are invalid from the start. The callback
        // here ignores that, and the next operation reports it instead.
        _facade.Configure(c => c, _ => { });
        await Count().HandleResultAsync(Note, Note);
        // A blank Folder counts as empty and is refused. This time the callback notes the bare
        // message, and the operation after it fails just as the one before did.
        _facade.Configure(c => c.Configure<Config>(x => x with { Folder = " " }), result => _calls.Add(result.ToString()));
        await Count().HandleResultAsync(Note, Note);

        Assert.Equal([
            "GamingServices V1 are not configured properly: ['Folder' must not be empty.]. Call GamingServices.V1.Configure before using them.",
            "'Folder' must not be empty.",
            "GamingServices V1 are not configured properly: ['Folder' must not be empty.]. Call GamingServices.V1.Configure before using them.",
        ], _calls);
    }

    [Fact]
    public async Task Nested_operations_share_the_holder_and_overlapping_ones_are_refused()
    {
        Configure();
        // The outer operation counts to 1, the inner one, started on the facade it was handed, to
        // 2, and the outer one again to 3. Callbacks.Throw passes an inner failure on to the outer
        // operation.
        await Count(then: async facade => await Count(facade).HandleResultAsync(Callbacks.Ignore, Callbacks.Throw)).HandleResultAsync(Note, Note);
        // The inner operation is started on the test's own facade, not on the admitted one, so the
        // two overlap. The refusal ends in the outer operation's error callback.
        await Count(then: async _ => await Count().HandleResultAsync(Callbacks.Ignore, Callbacks.Throw)).HandleResultAsync(Note, Note);

        Assert.Equal(["3", "The operation state is already updated by someone else"], _calls);
    }

    [Fact]
    public async Task An_error_in_the_callers_callback_reaches_the_handler_once()
    {
        Configure();
        var error = new FormatException("mine");
        await Count().HandleResultAsync(_ => throw error, ex => { Assert.Same(error, ex); return Note(ex); });
        // With Callbacks.Throw the same exception object comes out of the awaited call, neither
        // wrapped nor replaced.
        var thrown = await Assert.ThrowsAsync<FormatException>(() => Count().HandleResultAsync(_ => throw error, Callbacks.Throw));

        Assert.Same(error, thrown);
        Assert.Equal(["mine"], _calls);
    }

    [Fact]
    public async Task Missing_arguments_are_named_and_nothing_runs()
    {
        Configure();
        // A missing success callback can still be reported to the error handler. Without an error
        // handler nobody is left to tell, so the next call throws to its caller.
        await Count().HandleResultAsync(null!, Note);
        var thrown = await Assert.ThrowsAsync<ArgumentNullException>(() => Count().HandleResultAsync(Note, null!));
        await Count().HandleResultAsync(Note, Note);

        Assert.Contains("OnSucceeded", _calls[0]);
        Assert.Equal("OnUnexpectedException", thrown.ParamName);
        // The count is 1 and not 2 or 3, so the two refused calls left nothing in the state.
        Assert.Equal("1", _calls[1]);
    }

    /// <summary>
    /// The callback fails the test when it is called, so this relies on Configure calling it only
    /// for a refused configuration.
    /// </summary>
    void Configure() => _facade.Configure(c => c.Configure<Config>(x => x with { Folder = "here" }), _ => Assert.Fail("valid"));

    Task Note(int count) { _calls.Add($"{count}"); return Task.CompletedTask; }

    Task Note(Exception ex) { _calls.Add(ex.Message); return Task.CompletedTask; }

    /// <summary>
    /// Without a facade the operation starts on the test's own. An operation with then counts
    /// twice, before and after it, and one without counts once.
    /// </summary>
    Operation Count(IFacadeV1? facade = null, Func<IFacadeV1, Task>? then = null) =>
        (facade ?? _facade).Start<Factory, Operation, Config, State, Func<IFacadeV1, Task>?>(then);

    delegate Task OnSucceeded(int count);

    sealed record Config : IConfig
    {
        public string Folder { get; init; } = "";

        /// <summary>
        /// Runs on the defaults as well as on changed settings, and its message is what the first
        /// tests compare.
        /// </summary>
        public ValidationResult Validate() => new(ValidationFailure.IfEmpty(Folder, nameof(Folder)));
    }

    sealed record State
    {
        public int Count { get; init; }
    }

    sealed class Factory : IFacadeOperationFactory<IFacadeV1, Operation, Config, State, Func<IFacadeV1, Task>?>
    {
        /// <summary>
        /// The work is only wrapped here. It starts when the operation handles its result, so an
        /// operation that is created and dropped counts nothing.
        /// </summary>
        public Operation Create(IFacadeV1 facade, Config config, IStateHolder<State> holder, Func<IFacadeV1, Task>? then) => new(async () =>
        {
            holder.Mutate(state => state with { Count = state.Count + 1 });
            // AdmitMutation gives a facade whose operations may change the state this operation is
            // already holding.
            if (then != null) await then(facade.AdmitMutation(holder));
            if (then != null) holder.Mutate(state => state with { Count = state.Count + 1 });
            return holder.State.Count;
        });

        /// <summary>
        /// A failed task takes the same way as failing work, so a missing configuration needs no
        /// special handling in Operation.
        /// </summary>
        public Operation CreateWithException(IFacadeV1 facade, Exception ex) => new(() => Task.FromException<int>(ex));
    }

    sealed class Operation(Func<Task<int>> work) : FacadeOperation<OnSucceeded>
    {
        public override Task HandleResultAsync(OnSucceeded onSucceeded, OnUnexpectedException onUnexpectedException) =>
            InvokeInternalHandleResultAsync(onSucceeded, onUnexpectedException);

        /// <summary>
        /// The work is awaited before the callback is called, so failed work never reaches the
        /// success callback.
        /// </summary>
        protected override async Task InternalHandleResultAsync(OnSucceeded onSucceeded) => await onSucceeded(await work());

        /// <summary>
        /// Gives a callback of the same shape that runs the caller's one inside wrap, with the
        /// count passed through unchanged.
        /// </summary>
        protected override OnSucceeded Wrap(OnSucceeded callback, CallbackWrapper wrap) => count => wrap(() => callback(count));
    }
}
