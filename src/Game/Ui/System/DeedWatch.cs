namespace Qel.Vo;

/// <summary>
/// Notes in the save that the player does something. Every touch counts that is not known to change nothing, because a game that seems unplayed can be
/// replaced without a question.
/// </summary>
public sealed class DeedWatch : Component, IFrame
{
    bool _isHarmless;

    // Includes signing in and out. Elsewhere the same question can end a level.
    static bool IsInSettings => UIManager.Instance.GetTopWindow() switch
    {
        SettingsWindow or LanguageWindow or BatterySavePopup => true,
        GeneralTwoButtonPopup => UIManager.Instance.IsWindowActive<SettingsWindow>(checkPending: false),
        _ => false,
    };

    // Notes each frame of a touch anew, so that no save from the middle of a drag is taken for the one after it.
    void IFrame.OnFrame()
    {
        if (Input.Touches is [var touch, ..])
        {
            if (touch.Phase == TouchPhase.Began) _isHarmless = IsInSettings || LevelLoadingScreen.Instance is { IsLocked: true } || OpensSettings(touch);
            if (!_isHarmless) Note();
        }
        // Escape presses the close button of a window, which may give a prize.
        else if (Input.WentDown(ConsoleKey.Escape) && !IsInSettings) Note();
    }

    static bool OpensSettings(Touch touch) => Input.HitsAt(touch.Place) is [var top, ..] && top.Object.FindUp<SettingsButton>() != null;

    static void Note() => RemoteSaveManager.Instance?.RemoteSaveData?.NoteDeed();
}
