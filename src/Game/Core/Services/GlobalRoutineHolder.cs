namespace Qel.Vo;

/// <summary>Runs routines for code that has no scene object. They end when the scene changes.</summary>
public sealed class GlobalRoutineHolder : Component
{
    static GlobalRoutineHolder? _instance;

    public static GlobalRoutineHolder Instace => _instance is { Object.IsAwake: true } ? _instance : _instance = OpenScene.Place(new GlobalRoutineHolder());

    public static Routine StartNewRoutine(IEnumerator<Wait> routine) => Instace.Run(routine);

    public static void StopRoutine(Routine handle) => handle.Stop();
}
