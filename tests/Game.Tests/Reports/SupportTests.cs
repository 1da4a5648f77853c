namespace Game.Tests.Reports;

/// <summary>A player whose game hangs at its start writes to the makers.</summary>
public sealed class SupportTests : IDisposable
{
    readonly GameRun _run = new();
    readonly HeadlessHost _game;
    readonly SupportButton _button = new();
    readonly Makers _makers = new();
    int _steps;

    public SupportTests()
    {
        IUserReports.Service = _makers;
        this.On<AnalyticLoadFlowEvent>(_ => _steps++);
        _game = _run.Start(() => Layers([new Camera(), new SceneObject(new Canvas(), [_button]), new UserReportingController()]));
        _game.Run();
    }

    static SupportWindow? Form => Scene.First<SupportWindow>();
    static ReportSendingPanel? Panel => Scene.First<ReportSendingPanel>();
    static ButtonWidget Send => Form!.Object.All<ButtonWidget>().Find(button => button.Object.FindBelow<Text>() != null)!;
    static string Said => Panel!.Object.FindBelow<Text>()!.Content;

    public void Dispose()
    {
        _run.Dispose();
        IUserReports.Service = null;
        EventObserversDisposer.ClearEventObservers(this);
    }

    void Write(string text)
    {
        _game.Tap(_button.Object.FindBelow<Button>()!);
        _game.Run(.5f);
        _game.Type(text);
        _game.Tap(Send);
        _game.Run();
    }

    [Fact]
    public void Help_is_offered_after_a_while_also_when_time_stands_still()
    {
        Clock.Stopped = true;
        _button.StartCount(-1);
        _button.StartCount(1);
        _game.Run(29.9f);
        Assert.Null(_button.Object.FindBelow<Button>(asleepToo: false));
        _game.Run(.2f);
        Assert.NotNull(_button.Object.FindBelow<Button>(asleepToo: false));
        _button.Hide();
        _button.StartCount(1);
        _button.StopCount();
        _game.Run(2);
        Assert.Null(_button.Object.FindBelow<Button>(asleepToo: false));
        Clock.Stopped = false;
    }

    [Theory]
    [InlineData("Goose is gone", "Goose is gone")]
    [InlineData("My goose flew away!!", "My goose flew away!!...")]
    [InlineData("My goose flew away and never came back", "My goose flew away a...")]
    public void What_is_written_arrives_with_a_picture_and_without_a_save_that_is_not_there(string text, string summary)
    {
        _button.StartCount(0);
        _game.Run(.1f);
        Write(text);
        var report = Assert.Single(_makers.Reports);
        Assert.Equal((text, summary), (report.Fields["Description"], report.Summary));
        Assert.Contains(report.Attachments, part => part.FileName == "screenshot.png" && part.Content.Length > 0);
        Assert.Equal("Player profile is not initialized", Assert.Single(report.Events));
        Assert.Equal($"{report.DeviceMetadata["Platform"]}.{ApplicationWrapper.VersionString}", report.Dimensions["Platform.Version"]);

        // While the report is sent, the panel cannot be closed, and its dots move.
        var first = Said;
        _game.Run(.45f);
        Assert.Equal((first + ".", true), (Said, Form == null));
        Panel!.Close();
        Assert.NotNull(Panel);
        _makers.Answer.SetResult(false);
        _game.Run(.1f);
        Assert.Equal(LocalizationManager.Instance.Translate("[user_report_sending_fail]"), Said);
        _game.Run(3);
        Assert.Null(Panel);
        Assert.Equal(3, _steps);
        Assert.Empty(_game.Errors);
    }

    [Fact]
    public void What_could_not_be_sent_is_there_again_until_it_is()
    {
        var failure = LocalizationManager.Instance.Translate("[user_report_sending_fail]");
        Open();
        var field = Form!.Object.FindBelow<InputField>()!;
        _game.Type("Goose is gone");
        _game.Tap(Send);
        _game.Run(.5f);
        Open();
        _game.Type("Duck too");
        _makers.Answer.SetResult(false);
        _game.Run(.1f);
        Assert.Equal(("Goose is gone\nDuck too", true), (field.Content, Says(failure)));
        _game.Type(ConsoleKey.Escape);
        _game.Run(.5f);
        Open();
        Assert.Equal("Goose is gone\nDuck too", field.Content);

        _makers.Answer = new();
        _makers.Answer.SetResult(true);
        _game.Tap(Send);
        _game.Run(.5f);
        Assert.Equal("Goose is gone\nDuck too", _makers.Reports[^1].Fields["Description"]);
        Open();
        Assert.Equal(("", false), (field.Content, Says(failure)));

        void Open()
        {
            UserReportingController.OpenSupportWindow();
            _game.Run(1);
        }

        static bool Says(string text) => Form!.Object.All<Text>(asleepToo: false).Exists(line => line.Content == text);
    }

    [Fact]
    public void A_second_press_on_send_sends_nothing_and_touches_nothing_below()
    {
        var pressed = 0;
        var below = new Button();
        below.Click += () => pressed++;
        _button.Object.Parent!.Add(below.Fill());
        UserReportingController.OpenSupportWindow();
        _game.Run(.5f);
        for (var i = 0; i < 2; i++) _game.Tap(Send);
        _game.Run(.5f);
        Assert.Equal((1, 0, true), (_makers.Reports.Count, pressed, Form == null));
    }

    [Fact]
    public void Escape_closes_the_form_and_forgets_what_was_written()
    {
        GameInitializationInstaller.IsGameStarted = true;
        UserReportingController.OpenSupportWindow();
        _game.Run(.5f);
        _game.Type("Hm");
        _game.Type(ConsoleKey.Escape);
        _game.Run(.5f);
        Assert.Null(Form);
        UserReportingController.OpenSupportWindow();
        _game.Run(.5f);
        Assert.Equal("", Form!.Object.FindBelow<InputField>()!.Content);
        Assert.Equal((0, 0), (_makers.Reports.Count, _steps));
    }

    sealed class Makers : IUserReports
    {
        internal List<UserReport> Reports { get; } = [];
        internal TaskCompletionSource<bool> Answer { get; set; } = new();

        public Task<bool> Send(UserReport report, Action<float> onProgress)
        {
            Reports.Add(report);
            return Answer.Task;
        }
    }
}
