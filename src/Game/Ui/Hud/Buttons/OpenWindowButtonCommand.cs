namespace Qel.Vo;

/// <summary>Opens the book of birds. Hidden in levels, whose birds do not stay with the player.</summary>
public sealed class OpenWindowButtonCommand : Component
{
    [Inject] internal YourPetsManager? _yourPetsWindowManager;

    protected override void OnCreated()
    {
        Object.Active = GameLevelManager.IsCampOrInGameActivity();
        Object.Find<ButtonWidget>()!.Click += () => _yourPetsWindowManager?.ShowWindow();
    }
}
