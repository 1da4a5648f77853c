namespace Qel.Vo;

/// <summary>Finds the sound for an enum value. content/sounds describes one for each member of both enums.</summary>
public static class SFXStorage
{
    public static AudioFXItem? GetSound(GlobalEnums.OneShotSoundType sound) => Find(sound, "oneShotSound");

    public static AudioFXItem? GetSound(GlobalEnums.LongSoundType sound) => Find(sound, "longSound");

    static AudioFXItem? Find<T>(T type, string kind) where T : struct, Enum
    {
        if (Enum.GetName(type) is { } name && Store.Find<Sound>(name) is { Name: not null } clip) return new() { Clip = clip };
        Log.Error($"Can't find {kind} : {type}");
        return null;
    }
}
