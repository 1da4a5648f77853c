namespace Qel.Vo;

/// <summary>Moves the camera to the middle of the reef at the first visit.</summary>
public sealed class TutorialAtlantisFirstOpen : FieldTutorial
{
    const float GlideSeconds = .8f;

    public override IReadOnlyList<TutorialStepBase> GetSteps() =>
    [
        Do(() =>
        {
            if (GameLevelManager.CurrentMapData!.Tiles.Find(tile => tile is { TileGroup: 0, TileGroupLeader: true }) is { } middle)
                _cameraBehaviour.FocusAtPosition(_cellConverter.CellToWorld(middle.position), GlideSeconds, 0);
        }),
        Opened<GameSceneUI>(),
        Say(1, 20000),
    ];
}
