using System.Diagnostics;

namespace Qel.Vo.UI;

/// <summary>Opens the links of the text on the same object in the browser.</summary>
public sealed class LinksOpener : Component, ITouched
{
    // When there is no browser, the address is shown for this time.
    const float ReadingSeconds = 8;

    public void OnPointerClick(Touch touch)
    {
        if (Object.Find<Text>()!.LinkAt(touch.Place) is { } link) Open(link);
    }

    /// <summary>Opens web pages only, since other kinds of links could start a program.</summary>
    internal static void Open(string link)
    {
        if (!Uri.TryCreate(link, UriKind.Absolute, out var address) || (address.Scheme != Uri.UriSchemeHttps && address.Scheme != Uri.UriSchemeHttp))
        {
            Log.Warning("A text has a link that is no page");
            return;
        }
        OpenPage(address).Forget();
    }

    // The device service shows the game's own pages; all others open in the browser.
    static async Task OpenPage(Uri address)
    {
        if (IDevice.Service is { } device && await device.ShowPage(address)) return;
        try { Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true })?.Dispose(); }
        catch (Exception e)
        {
            Log.Warning($"The page cannot be opened: {e.Message}");
            UIManager.Instance.Show<MainInfoPanelWindow>(new MainPanelWindowArgs(ReadingSeconds, null, address.AbsoluteUri));
        }
    }
}
