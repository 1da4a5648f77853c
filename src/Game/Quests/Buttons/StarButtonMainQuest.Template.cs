namespace Qel.Vo;

partial class StarButtonMainQuest
{
    readonly Picture _splash = Picture(Art.ui_check).At(TopRight).Size(36, 40).Hidden();

    internal StarButtonMainQuest() : base(100) => _root.Add(_splash);
}
