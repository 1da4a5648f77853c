/*
 * Tests the path of a log line. LogCategory drops or prints lines by category, following
 * log_settings.json and the environment, while LogMonitor, once started, hands lines to the
 * registered ILog receivers. The fixture redirects the static ends of that path, the print
 * handler, the store's folder and the crash service, into its own lists and a temporary folder.
 * These statics outlive a test, so the order of steps in Dispose matters.
 */
using Nuvi.Toolbox.Client;
using static Qel.Utils.LogCategory;

namespace Core.Tests.Logging;

public sealed class LogTests : IDisposable
{
    readonly HeadlessHost _game = new(() => new SceneObject());
    /// <summary>
    /// Read before the constructor replaces the folder, so that Dispose can put it back.
    /// </summary>
    readonly string _content = Store.Folder;
    readonly string _folder = Directory.CreateTempSubdirectory("logs").FullName;
    readonly Reports _reports = new();
    readonly List<string> _printed = [], _told = [];

    public LogTests()
    {
        Log.Handler = (kind, text, _) => _printed.Add($"{kind} {text}");
        Store.Folder = _folder;
        ICrashReports.Service = _reports;
        this.On<AnalyticGameLog>(e => _told.Add($"{e.Type} {e.Text}"));
    }

    public void Dispose()
    {
        EventObserversDisposer.ClearEventObservers(this);
        LogMonitor.Stop();
        ICrashReports.Service = null;
        ApplicationWrapper.CurEnvironment = ApplicationWrapper.Environmennt.Development;
        // Must run while the store still points to the temporary folder, or the default settings
        // would be written into the real one. Init then reads them back, which ends the effect of
        // a test's switched-off categories.
        LogSettings.Save(new());
        Store.Folder = _folder;             // makes the store read its files again
        LogCategory.Init();
        Store.Folder = _content;
        Directory.Delete(_folder, true);
        _game.Dispose();
    }

    sealed class Reports : ICrashReports
    {
        internal readonly List<string> Told = [];

        public void Report(Exception exception) => Told.Add(exception.Message);

        public void Describe(string name, string value) { }
    }

    /// <summary>A log that passes every line on and sometimes fails.</summary>
    sealed class Receiver(List<string> lines) : ILog
    {
        void ILog.Log(string message) => lines.Add("line " + message);

        /// <summary>
        /// Fails on purpose, to show that one broken receiver does not keep a line from the others.
        /// </summary>
        public void LogError(string message) => throw new InvalidOperationException("full");

        public void LogException(Exception exception) => lines.Add("exception " + exception.Message);
    }

    [Theory]
    [InlineData("""{"LogDatabase":{"EventBus":false,"AI":true}}""", "Info [AI] 42|Warning [Saving] 42|Error [Analytic] 42")]
    [InlineData("""{"LogDatabase":{"EventBus":fal""", "Error [EventBus] 42|Info [AI] 42|Warning [Saving] 42|Error [Analytic] 42")]
    [InlineData("{}", "Error [EventBus] 42|Info [AI] 42|Warning [Saving] 42|Error [Analytic] 42")]
    public void A_category_can_be_switched_off(string settings, string expected)
    {
        // A category is on unless the file says false. A file that cannot be read, like an empty
        // object, therefore leaves them all on.
        File.WriteAllText(Path.Combine(_folder, "log_settings.json"), settings);
        LogCategory.Init();
        // The damaged file causes a warning of its own, which is not among the expected lines.
        _printed.RemoveAll(line => line.StartsWith("Warning log_settings.json"));
        WriteAll();
        Assert.Equal(expected.Split('|'), _printed);

        _printed.Clear();
        ApplicationWrapper.CurEnvironment = ApplicationWrapper.Environmennt.Production;
        WriteAll();
        // In production even the errors are not printed.
        Assert.Empty(_printed);

        static void WriteAll()
        {
            Error(42, Category.EventBus);
            Info(42, Category.AI);
            Warning(42, Category.Saving);
            Error(42, Category.Analytic);
        }
    }

    [Fact]
    public void Each_kind_of_line_reaches_who_is_meant_and_is_printed_as_wished()
    {
        var lines = new List<string>();
        ILog[] receivers = [new Receiver(lines), new LogCrashlytics(), new LogErrorEvent()];
        foreach (var receiver in receivers) LogMonitor.Register(receiver);
        LogMonitor.Start(true, true);
        // A second start must not connect the monitor twice, or the lines below would appear
        // doubled.
        LogMonitor.Start(false, true);

        Log.Info("hello");
        Log.Warning("careful");
        Log.Error("broken");
        Log.Error(new RethrowException(new IOException("disk"), "not saved"));
        // "broken" is missing because the receiver threw on it. That exception is printed as
        // "full", and the two other receivers still got the line.
        Assert.Equal(["line hello", "line careful", "exception not saved"], lines);
        Assert.Equal(["Exception full", "Exception not saved"], _printed);
        Assert.Equal(["error: broken", "not saved"], _reports.Told);
        Assert.Equal(["Error broken", "Exception not saved"], _told);

        LogMonitor.Stop();
        Log.Error("later");
        // After Stop the line is printed directly and the number of reports stays at 2.
        Assert.Equal("Error later", _printed[^1]);
        Assert.Equal(2, _reports.Told.Count);
        foreach (var receiver in receivers) LogMonitor.Deregister(receiver);
    }

    [Fact]
    public void Errors_of_workers_are_counted_on_the_main_thread_and_only_the_first_ten()
    {
        var errors = new LogErrorEvent();
        errors.LogError("");
        var worker = new Thread(() => { for (var i = 2; i <= 12; i++) errors.LogError($"{i}"); });
        worker.Start();
        worker.Join();
        // The worker has finished, yet nothing is told until the main thread runs a frame.
        Assert.Empty(_told);
        _game.Run();
        Assert.Equal(Enumerable.Range(2, 9).Select(i => $"Error {i}"), _told);
        // Exceptions share the count with errors, so this one stays silent as well.
        errors.LogException(new IOException("late"));
        Assert.Equal(9, _told.Count);
    }
}
