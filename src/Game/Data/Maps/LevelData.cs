namespace Qel.Vo.Data;

/// <summary>Where a level's camera begins.</summary>
[Serializable]
public sealed class LevelData
{
    public Vector2 PublicStartZoomFromTo;
    public Vector2 CameraStartPos;
    public Vector2 CameraBoundOffset;
    public Vector2 ScreenCenter;
}
