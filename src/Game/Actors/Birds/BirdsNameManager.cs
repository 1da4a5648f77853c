namespace Qel.Vo;

/// <summary>Gives each bird of a place its own name while there are enough names.</summary>
public sealed class BirdsNameManager
{
    const string MaleKey = "Bird_name_", FemaleKey = "Bird_name_female_";
    const int NoName = -1;

    readonly List<int> _allMaleNames = Count(MaleKey), _allFemaleNames = Count(FemaleKey);
    readonly List<int> _unsusedMaleNames, _unusedFemaleNames;

    public BirdsNameManager() => (_unsusedMaleNames, _unusedFemaleNames) = ([.. _allMaleNames], [.. _allFemaleNames]);

    public int GetNameIndex(bool isFemale)
    {
        var unused = Unused(isFemale);
        if (unused.Count == 0) return (isFemale ? _allFemaleNames : _allMaleNames) is { Count: > 0 } all ? Chance.Of(all) : NoName;
        var name = Chance.Of(unused);
        unused.Remove(name);
        return name;
    }

    public void StealName(int nameIndex, bool isFemale) => Unused(isFemale).Remove(nameIndex);

    public void ReturnName(int nameIndex, bool isFemale)
    {
        // When there are many birds, two can share a name, which must be returned only once.
        if (nameIndex > 0 && !Unused(isFemale).Contains(nameIndex)) Unused(isFemale).Add(nameIndex);
    }

    public string GetLocalizedName(int nameIndex, bool isFemale) => Translate(isFemale ? FemaleKey : MaleKey, nameIndex);

    List<int> Unused(bool isFemale) => isFemale ? _unusedFemaleNames : _unsusedMaleNames;

    static List<int> Count(string key)
    {
        var names = new List<int>();
        while (!Translate(key, names.Count + 1).StartsWith('[')) names.Add(names.Count + 1);
        return names;
    }

    static string Translate(string key, int name) => LocalizationManager.Instance.Translate($"[{key}{name}]");
}
