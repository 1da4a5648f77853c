using Minigames.Scripts;

namespace Minigames.Games.garden.Scripts;

/// <summary>Explains a tile for silver and golden dice. Closes after a few seconds.</summary>
public sealed class MapInfoPopup : WindowBubble
{
    const float HideDelayTimeInSeconds = 7, Width = 460;

    readonly Text _titleText, _silverText, _goldenText;

    internal MapInfoPopup() : this(Heading(""), Line("").Aligned(Left), Line("").Aligned(Left)) { }

    MapInfoPopup(Text title, Text silver, Text golden) : base(null, [title, silver, golden])
    {
        (_titleText, _silverText, _goldenText) = (title, silver, golden);
        this.Width(Width);
    }

    public void ShowPopup(SceneObject tile, string title, string silver, string golden)
    {
        var api = ApiInstance.Instance.Api;
        _titleText.Content = title;
        _silverText.Content = $"{api.GetLocalizedText("silver_dice")}: {silver}";
        _goldenText.Content = $"{api.GetLocalizedText("golden_dice")}: {golden}";
        Configurate(isChangePosition: true);
        AddItemRectTransforms([tile]);
        ShowAt(tile);
        StopRoutines();
        Run(HideLater());
    }

    IEnumerator<Wait> HideLater()
    {
        yield return Wait.RealSeconds(HideDelayTimeInSeconds);
        Hide();
    }
}
