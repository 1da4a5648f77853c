namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum LongSoundType
    {
        None = 0,
        Background_1 = 1,
        Background_2 = 2,
        Background_3 = 3,
        Background_4 = 4,
        Menu_Background_1 = 5,
        Menu_Background_2 = 6,
        Menu_Background_3 = 7,
        Woodpecker = 8,
        Tweet = 9,
        Wind = 10,
        Crickets = 11,
        Owl = 12,
        WinterBackground_4 = 13,
        WinterBackground_3 = 14,
        WinterBackground_2 = 15,
        MAD_Background_1 = 16,
        MAD_Background_2 = 17,
        MAD_Background_3 = 18,
        Gameplay_AmbientLoading = 19,
        Menu_AmbientLoading = 20,
        MAD_AmbientLoading = 21,
        Gameplay_AmbientChanging = 22,
        Menu_AmbientChanging = 23,
        MAD_AmbientChanging = 24,
        Base_Camp_Ambient = 25,
        ATL_Ambient_Changing = 26,
        ATL_AmbientLoading = 27,
        ATL_Background_1 = 28,
        ATL_Background_2 = 29,
        ATL_Background_3 = 30,
        Background_5 = 31,
        Background_6 = 32,
    }
}
