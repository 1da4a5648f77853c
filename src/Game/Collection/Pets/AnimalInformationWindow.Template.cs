namespace Qel.Vo.UI;

partial class AnimalInformationWindow
{
    readonly ActorUI _actorImage = new();
    readonly Text _nameText = Label("", 36), _levelText = Label("Level 3", 16), _staminaText = Heading("8"), _powerText = Heading("14");
    readonly ButtonWidget _closeButton = MainButton("[win_quest_button]");

    public AnimalInformationWindow() => Build(Popup(_nameText, 602, 560, [
        Landscape([
            Icon(Art.plant_2, 80).At(Bottom, -170, 20),
            Icon(Art.plant_4, 100).At(Bottom, 170, 20),
            _actorImage.At(Bottom, 0, 16).Size(190, 186),
            Flag([_levelText]).At(Top, 0, -20),
        ]).Height(240),
        Even(14, [
            Worth(Art.icon_bird_points, _powerText, "[win_bird_points]"),
            Worth(Art.icon_energy, _staminaText, "[win_bird_energy]"),
        ]).Height(88),
        Layers([_closeButton.At(Centre).Size(304, 78)]).Height(78),
    ]));

    static SceneObject Worth(Sprite icon, Text amount, string name) => Box([Row(14, [
        Icon(icon, 52),
        Column(0, [amount.Aligned(Left), Note(name).Aligned(Left)]).Grow(),
    ]).Fill(18, 12, 12, 14)]);
}
