using Engine;
using Qel.Vo;

namespace Gallery.Pages;

/// <summary>A day in half a minute, for each season in turn. --shots names a folder for pictures of six hours of each instead.</summary>
sealed class Day : PlacePage
{
    static readonly int[] _places = [5, 14, 20, 26];
    static readonly float[] _hours = [0, 6, 7.5f, 12, 18.5f, 20];

    protected override int UsualLevel => _places[0];

    protected override async Task Play(SceneObject guide)
    {
        var folder = Told("WRENFIELD_SHOTS");
        for (var i = 0; folder == null || i < _places.Length; i++)
        {
            if (i > 0) await FieldHost.GoTo(_places[i % _places.Length]);
            GameTimeSimulation.Instance!.speed = .8f;
            if (folder == null) await Wait.Seconds(30);
            else await Shoot(folder, _places[i]);
        }
        App.Quit();
    }

    static async Task Shoot(string folder, int place)
    {
        var time = GameTimeSimulation.Instance!;
        time.flow = false;
        foreach (var hour in _hours)
        {
            time.CurrentGameTime = new(hour);
            await Wait.Seconds(2.5f);
            await Wait.EndOfFrame;
            File.WriteAllBytes(Path.Combine(folder, $"{place:00}-{hour:00.0}.png"), Screen.Capture());
        }
    }
}
