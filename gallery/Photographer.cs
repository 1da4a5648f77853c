using Engine;

namespace Gallery;

/// <summary>Lets some time pass, keeps the picture, and ends the program.</summary>
sealed class Photographer(string file, float after) : Component
{
    // Pages may open scenes of their own.
    protected override void OnCreated() => Object.Survives = true;

    protected override void OnStarted() => Run(Take());

    IEnumerator<Wait> Take()
    {
        yield return Wait.RealSeconds(after);
        yield return Wait.EndOfFrame;
        File.WriteAllBytes(file, Screen.Capture());
        App.Quit();
    }
}
