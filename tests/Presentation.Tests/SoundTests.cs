using Qel.Vo.UI;

namespace Presentation.Tests;

public sealed class SoundTests
{
    [Fact]
    public void Birds_are_not_heard_at_the_fair_also_while_another_window_covers_it()
    {
        using var game = new PlayedGame();
        var player = PlayerProfile.Instance;
        player.CampModel.BirdPointModel.BirdPoints = player.CampModel.BirdPointModel.MaxBirdPower = 60;
        player.MinigamesModel.TryInitializeMinigames();
        player.MinigamesModel.ActivateAnnouncedGame();
        var sounds = OpenScene.Place(new AudioSoundModule());
        sounds.Configurate();
        Assert.True(IsHeard());
        UIManager.Instance.Show<MinigamesWindow>();
        game.Host.Run(2);
        Assert.False(IsHeard());
        UIManager.Instance.Show<StoreWindow>();
        game.Host.Run(2);
        Assert.False(IsHeard());

        bool IsHeard() => sounds.PlayCampEffect(GlobalEnums.OneShotSoundType.bird_rest, single: false) != null;
    }
}
