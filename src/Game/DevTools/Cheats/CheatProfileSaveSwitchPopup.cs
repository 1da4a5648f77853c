namespace Qel.Vo.Cheats;

/// <summary>Stores copies of the current save, and restarts the game with a stored one.</summary>
public sealed class CheatProfileSaveSwitchPopup : CheatPopupBase
{
    static string Folder => Path.Combine(RemoteSaveManager.FileSavePath, "players");

    protected override void OnCreated()
    {
        base.OnCreated();
        Add("Keep this player", () => Keep().Forget());
        if (!Directory.Exists(Folder)) return;
        foreach (var file in Directory.GetFiles(Folder).Order()) Offer(file);
    }

    async Task Keep()
    {
        if (await RemoteSaveManager.Instance!.GetSaveBynary() is not { } save) return;
        var file = Path.Combine(Directory.CreateDirectory(Folder).FullName, $"Level {PlayerProfile.Instance.ExperienceModel.CurLevel}, {DateTime.Now:yyyy-MM-dd HH.mm.ss}");
        await File.WriteAllBytesAsync(file, save);
        Offer(file);
    }

    void Offer(string file) => Add(Path.GetFileName(file), () => SwitchSave(file).Forget());

    async Task SwitchSave(string file)
    {
        Object.Active = false;
        CheatsWindow.Close();
        await RemoteSaveManager.Instance!.SwitchTo(await File.ReadAllBytesAsync(file));
    }
}
