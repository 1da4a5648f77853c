using Engine;
using LocalServices.Accounts;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>The window that asks for the name of an account.</summary>
sealed class SignIn : Page
{
    public override SceneObject Open() => Layers([new Camera { Background = 0x8FC46B }, new NameQuestion(name => Log.Info($"{name ?? "Nobody"} signs in."))]);
}
