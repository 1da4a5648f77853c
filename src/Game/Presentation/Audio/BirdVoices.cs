namespace Qel.Vo;

/// <summary>The voices of birds that are picked up. All chicks share one voice; grown birds share eleven voices at different pitches.</summary>
public sealed class BirdVoices
{
    static readonly Dictionary<string, (string Voice, float Pitch)> _grown = new(StringComparer.OrdinalIgnoreCase)
    {
        ["chicken"] = ("Hen", 1), ["turkey"] = ("Hen", .8f), ["pheasant"] = ("Hen", .9f), ["california"] = ("Hen", 1.2f), ["ATL_Dodo"] = ("Hen", .75f),
        ["duck"] = ("Duck", 1), ["drake"] = ("Duck", .9f),
        ["goose"] = ("Goose", 1), ["swan"] = ("Goose", .85f), ["flamingo"] = ("Goose", 1.1f),
        ["cardinal"] = ("Song", 1), ["bluejay"] = ("Song", .85f), ["swallow"] = ("Song", 1.15f), ["hummingbird"] = ("Song", 1.3f),
        ["owl"] = ("Owl", 1), ["dove"] = ("Owl", 1.3f),
        ["parrot"] = ("Parrot", 1), ["toucan"] = ("Parrot", .8f), ["hornbill"] = ("Parrot", .75f), ["crow"] = ("Parrot", .85f), ["woodpecker"] = ("Parrot", 1.2f), ["ATL_Kookaburra"] = ("Parrot", 1.1f),
        ["eagle"] = ("Eagle", 1), ["vulture"] = ("Eagle", .8f), ["fregata"] = ("Eagle", 1.1f), ["gull"] = ("Eagle", 1.2f),
        ["pelican"] = ("Pelican", 1), ["ATL_Booby"] = ("Pelican", .9f), ["penguin"] = ("Pelican", 1.1f), ["puffin"] = ("Pelican", 1.3f),
        ["ATL_Seahorse"] = ("Seahorse", 1), ["ATL_Bird_metal"] = ("Clockwork", 1),
    };

    Playing? _speaking;

    /// <summary>The voice of a bird type, which includes the level of the bird.</summary>
    public static AudioFXItem? Of(ActorDynamicType type)
    {
        var name = $"{type}";
        if (!_grown.TryGetValue(name.TrimEnd('_', '1', '2', '3', '4'), out var grown)) return null;
        return new() { Clip = new($"Voice{(name.EndsWith('1') ? "Chick" : grown.Voice)}"), Pitch = grown.Pitch, Volume = .5f };
    }

    /// <summary>Plays the voice, unless another bird is still speaking.</summary>
    public void Speak(ActorDynamicType type)
    {
        if (_speaking is not { IsOver: false }) _speaking = AudioManager.Instance?.AudioSoundModule.PlayEffect(Of(type), single: false);
    }
}
