namespace Qel.Vo.Data;

/// <summary>The start position, zoom and bounds of a level's camera.</summary>
[Serializable]
public sealed class LevelData
{
    public Vector2 PublicStartZoomFromTo;
    public Vector2 CameraStartPos;
    public Vector2 CameraBoundOffset;
    public Vector2 ScreenCenter;
}
