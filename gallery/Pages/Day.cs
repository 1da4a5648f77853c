using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Qel.Vo;

namespace Gallery.Pages;

/// <summary>A day in half a minute, in each season in turn. WRENFIELD_SHOTS names a folder for pictures of six hours of each instead.</summary>
sealed class Day : Page
{
    static readonly int[] _places = [5, 14, 20, 26];
    static readonly float[] _hours = [0, 6, 7.5f, 12, 18.5f, 20];

    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(App.Folder = Directory.CreateTempSubdirectory().FullName);
        return Words.Layers([new Settled(), new FieldHost(_places[0]), new Sun()]);
    }

    sealed class Sun : Component
    {
        protected override void OnCreated() => Object.Survives = true;

        protected override void OnStarted() => Run(Steps());

        static IEnumerator<Wait> Steps()
        {
            var folder = Environment.GetEnvironmentVariable("WRENFIELD_SHOTS");
            for (var i = 0; folder == null || i < _places.Length; i++)
            {
                if (i > 0) yield return FieldHost.GoTo(_places[i % _places.Length]);
                yield return Wait.Until(() => FieldHost.IsPlayable);
                GameTimeSimulation.Instance!.speed = .8f;
                if (folder == null) yield return Wait.Seconds(30);
                else yield return Wait.For(Shoot(folder, _places[i]));
            }
            App.Quit();
        }

        static IEnumerator<Wait> Shoot(string folder, int place)
        {
            var time = GameTimeSimulation.Instance!;
            time.flow = false;
            foreach (var hour in _hours)
            {
                time.CurrentGameTime = new(hour);
                yield return Wait.Seconds(2.5f);
                yield return Wait.EndOfFrame;
                File.WriteAllBytes(Path.Combine(folder, $"{place:00}-{hour:00.0}.png"), Screen.Capture());
            }
        }
    }
}
