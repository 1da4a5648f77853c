namespace Qel.Vo;

public static partial class GlobalEnums
{
    public enum DialogCharacter
    {
        No_character,
        Woody,
        TV,
        Madagascar,
        Atlantis,
        IngameActivity,
    }
}
