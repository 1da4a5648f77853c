namespace Qel.Vo;

/// <summary>Shows a hint when a button or an animation calls it.</summary>
public sealed class ManualGameplayHintsSpawner : Component
{
    internal string _text = "";
    internal Vector3 _position;
    internal HintStyle _style;
    internal GameplayContextHintType _contextHint;
    [Inject] internal GameplayHints _gameplayHints = null!;

    public void SpawnStylizedHint() => _gameplayHints.ShowStylizedHint(_text, _position, _style);

    public void SpawnGameplayContextHint() => _gameplayHints.ShowGameplayContextHint(_text, _position, _contextHint);
}
