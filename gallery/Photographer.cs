using Engine;

namespace Gallery;

/// <summary>Lets some time pass, keeps the picture, and ends the program. A film is a row of numbered pictures, a tenth of a second apart.</summary>
sealed class Photographer(string file, float after, int film) : Component
{
    // Pages may open scenes of their own.
    protected override void OnCreated() => Object.Survives = true;

    protected override void OnStarted() => Run(Take());

    IEnumerator<Wait> Take()
    {
        yield return Wait.RealSeconds(after);
        for (var i = 1; i <= film; i++)
        {
            var next = Clock.RealSeconds + .1;
            yield return Wait.EndOfFrame;
            File.WriteAllBytes(film == 1 ? file : Path.ChangeExtension(file, $"{i:00}.png"), Screen.Capture());
            yield return Wait.Until(() => Clock.RealSeconds >= next);
        }
        App.Quit();
    }
}
