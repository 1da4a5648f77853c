using Engine;
using Qel.Vo;
using static Engine.Words;

namespace Gallery.Pages;

/// <summary>Every bird of the content folder; all play one clip after the other.</summary>
sealed class Birds : Page
{
    public override SceneObject Open()
    {
        string[] kinds = [.. Directory.GetFiles(Path.Combine(Store.Folder, "art"), "*-4.svg")
            .Where(f => File.ReadAllText(f).Contains("id=\"wing-far\""))
            .Select(f => Path.GetFileNameWithoutExtension(f)[..^2])
            .Order()];
        var birds = new List<Puppet>();
        for (var i = 0; i < kinds.Length; i++)
            for (var level = 1; level <= 4; level++)
                birds.Add(new Puppet { Sprite = new($"{kinds[i]}-{level}"), Clip = ArtClips.Birds["idle"], Clips = ArtClips.Birds }
                    .Put(-1345 + i % 8 * 362 + level % 2 * 172, -640 + i / 8 * 410 + (level - 1) / 2 * 200, .72f));
        var name = new Text { Size = 26 };
        var field = Layers([new Camera { Background = 0xB4DE66, Size = 8.2f }, .. birds.Select(b => b.Object),
            new Canvas().Holding([name.At(Side.BottomRight, 12, 8)])]);
        return field.With(new Parade(birds, name));
    }

    /// <summary>Lets all birds play the same clip.</summary>
    sealed class Parade(List<Puppet> birds, Text name) : Component
    {
        protected override void OnStarted() => Run(Play());

        IEnumerator<Wait> Play()
        {
            while (true)
                foreach (var clip in ArtClips.Birds.Keys)
                {
                    name.Content = clip;
                    foreach (var bird in birds) bird.Play(clip, loop: clip is not ("hatch" or "doze" or "wake"));
                    yield return Wait.Seconds(2);
                }
        }
    }
}
