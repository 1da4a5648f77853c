using Engine;
using Gaming.ClientUtilities;
using LocalServices.Cloud;
using Qel.Vo;

namespace Gallery.Pages;

/// <summary>The camp as it is played, for a new player. WRENFIELD_LEVEL names another place, WRENFIELD_HOUR stops the day, a folder of its own keeps what was done.</summary>
sealed class Field : Page
{
    public override SceneObject Open()
    {
        HttpTransport.Answers = new CloudAnswers(Path.Combine(App.Folder, "gallery-cloud"));
        _ = int.TryParse(Environment.GetEnvironmentVariable("WRENFIELD_LEVEL"), out var level);
        PlacePage.OfferTrip(level).Forget();
        return Words.Layers([new Settled(), new FieldHost(level), Standstill.Wanted]);
    }
}
