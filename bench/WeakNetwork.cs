using LocalServices.Cloud;

namespace Bench;

/// <summary>Leads one computer at a time to the cloud. Any request or its answer can be lost, and the computer can lose its power meanwhile.</summary>
sealed class WeakNetwork(string cloud) : HttpMessageHandler
{
    const int MostFates = 4;

    readonly HttpMessageInvoker _cloud = new(new CloudAnswers(cloud));
    readonly Queue<Fate> _fates = [];
    string _computer = "";

    enum Fate { Arrives, IsLost, LosesItsAnswer, MeetsAPowerFailure, IsFollowedByAPowerFailure }

    /// <summary>The computer has no power. What its game still does is undone by Restart.</summary>
    internal bool HasPowerFailed { get; private set; }

    string Rest => _computer + "-rest";

    /// <summary>Connects the computer whose files are in this folder.</summary>
    internal void Connect(string computer) => _computer = computer;

    /// <summary>Mostly lets all requests arrive, and otherwise decides about the next few.</summary>
    internal void ChangeWeather(Random luck)
    {
        _fates.Clear();
        if (luck.Next(3) > 0) return;
        for (var i = luck.Next(MostFates); i >= 0; i--) _fates.Enqueue((Fate)luck.Next(5));
    }

    /// <summary>Gives the computer its power back, with the files as they were when it failed.</summary>
    internal void Restart()
    {
        Directory.Delete(_computer, recursive: true);
        Directory.Move(Rest, _computer);
        HasPowerFailed = false;
    }

    public override string ToString() => string.Join(", ", _fates);

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        var fate = HasPowerFailed ? Fate.IsLost : _fates.TryDequeue(out var next) ? next : Fate.Arrives;
        if (fate == Fate.MeetsAPowerFailure) LosePower();
        var answer = fate is Fate.IsLost or Fate.MeetsAPowerFailure ? null : await _cloud.SendAsync(request, cancellationToken);
        if (fate == Fate.IsFollowedByAPowerFailure) LosePower();
        return fate == Fate.Arrives ? answer! : throw new HttpRequestException(HttpRequestError.ConnectionError, "The network went away.");
    }

    // The game writes no file while it waits for an answer.
    void LosePower()
    {
        Directory.CreateDirectory(Rest);
        foreach (var file in Directory.GetFiles(_computer)) File.Copy(file, Path.Combine(Rest, Path.GetFileName(file)));
        HasPowerFailed = true;
    }
}
