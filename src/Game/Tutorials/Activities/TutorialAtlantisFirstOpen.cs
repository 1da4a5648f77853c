namespace Qel.Vo;

/// <summary>The first look at the reef goes to its middle.</summary>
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
