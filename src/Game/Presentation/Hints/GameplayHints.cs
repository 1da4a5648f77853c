namespace Qel.Vo;

/// <summary>Words that float over the field for a moment.</summary>
public sealed partial class GameplayHints : Component
{
    public void ShowStylizedHint(string localizationKey, Vector3 worldPosition, HintStyle style) { }
}
