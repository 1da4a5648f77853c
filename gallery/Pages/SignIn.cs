using Engine;
using LocalServices.Accounts;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>The name of an account, as the services on this machine ask for it.</summary>
sealed class SignIn : Page
{
    public override SceneObject Open() => Layers([new Camera { Background = 0x8FC46B }, new NameQuestion(name => Log.Info($"{name ?? "Nobody"} signs in."))]);
}
