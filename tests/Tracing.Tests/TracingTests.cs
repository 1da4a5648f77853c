using Gaming.Tracing;

public sealed class TracingTests : IDisposable
{
    readonly LoggingTraceRecorder _recorder = new();
    readonly List<string> _messages = [];

    public TracingTests()
    {
        Trace.RegisterStorage(_recorder);
        LoggingTraceRecorder.RegisterLogFunction((_, message) => { lock (_messages) _messages.Add(message.ReplaceLineEndings("\n")); });
    }

    public void Dispose() => Trace.RegisterStorage(null);

    [Fact]
    public void Entries_are_printed_when_their_span_ends()
    {
        using (Trace.Start())
        using (Span.For(this).SetArgs(new { Count = 1 }))
        {
            Log.Warning("Odd", "Fly", "Bird.cs", 7).Set("errorType", "Late");
            Log.Error(new FormatException("bad", new IOException("disk")), "Fly", "Bird.cs", 9);
            Assert.Empty(_messages);
        }
        Log.Info("nobody hears this");

        Assert.Equal(2, _messages.Count);
        Assert.Contains("Warning from Bird.cs:7:\nOdd\n{\n  \"errorType\": \"Late\"\n}", _messages);
        Assert.Contains(_messages, message => message.StartsWith("Error from Bird.cs:9:\n\n{") && message.Contains("\"ClassName\": \"System.FormatException\"") && message.Contains("\"ClassName\": \"System.IO.IOException\""));
    }

    [Fact]
    public async Task Parallel_flows_keep_their_spans_apart_and_leave_no_node()
    {
        using (var root = Span.ForType(typeof(int), "root"))
        {
            await Task.WhenAll(Enumerable.Range(0, 1000).Select(async _ =>
            {
                Assert.Same(root, Span.Current);
                using var outer = Span.ForType(typeof(int), "outer");
                await Task.Yield();
                using (Span.ForType(typeof(int), "inner"))
                {
                    await Task.Yield();
                    Assert.Equal(outer.Id, (Guid)_recorder.Nodes[Span.Current!.Id]["parent"]!);
                    Log.Debug("deep");
                }
                Assert.Same(outer, Span.Current);
            }));
            Assert.Same(root, Span.Current);
        }

        Assert.Empty(_recorder.Nodes);
        Assert.Equal(1000, _messages.Count);
    }

    [Fact]
    public async Task Full_batches_are_stored_with_the_newest_values()
    {
        var storage = new Memory();
        var (both, batching, id) = (new CompositeTraceRecorder(), new BatchingTraceRecorder(storage, batch => batch.Nodes.Count > 1), Guid.NewGuid());
        Assert.Equal([true, false], [both.TryAddRecorder(batching), both.TryAddRecorder(batching)]);
        foreach (var shred in new TraceShred[] { new(id, "a", 1), new(id, "a", 2), new(Guid.NewGuid(), "b", 3), new(id, "c", 4) }) await both.RecordAsync(shred);

        Assert.Equal("""{"a":2}""", Assert.Single(storage.Batches).Nodes[$"{id}"]!.ToJsonString());
    }

    sealed class Memory : ITraceStorage
    {
        public List<TraceBatch> Batches { get; } = [];

        public Task StoreAsync(TraceBatch batch) { Batches.Add(batch); return Task.CompletedTask; }
    }
}
