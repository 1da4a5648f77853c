using MiniGames.Api.Models;
using Qel.Vo;

namespace Minigames.Scripts.ExtraRewards;

/// <summary>A bubble with the contents of a closed chest, or the name of a prize.</summary>
public sealed class ChestInfoView : WindowBubble
{
    const int MostInColumn = 2;
    const float ColumnWidth = 360, Edges = 40;

    readonly SceneObject _container;

    internal ChestInfoView() : this(Column(4, [])) { }

    ChestInfoView(SceneObject container) : base(null, [container]) => _container = container;

    /// <summary>Names the prize in a place. Does nothing when there is none, since the table had too few prizes.</summary>
    public void Show(IPart place, ResourceModel? prize)
    {
        if (prize != null) Show(place, [prize]);
    }

    public void Show(IPart thing, IReadOnlyCollection<ResourceModel> prizes)
    {
        MinigameAudioManager.PlayBaseAudio("info_window_open");
        _container.ClearHierarchy();
        // More prizes stand in two columns, since there is no room for a high bubble above or below the chests.
        var columns = prizes.Count > MostInColumn ? 2 : 1;
        this.Width(columns * ColumnWidth + Edges);
        foreach (var line in prizes.Chunk(columns)) _container.Add(Even(24, [.. line.Select(Describe), line.Length < columns ? Layers([]) : null]).Height(46));
        Configurate(isChangePosition: true);
        AddItemRectTransforms([thing.Object]);
        ShowAt(thing.Object);
    }

    static SceneObject Describe(ResourceModel reward) => Row(10, [
        reward.GetIcon() is { } icon ? Icon(icon, 44) : null,
        Line(ApiInstance.Instance.Api.GetLocalizedResourceNameFromCoreGame(reward.Id)).Aligned(Left).Grow(), Line($"×{reward.Count}"),
    ]);
}
