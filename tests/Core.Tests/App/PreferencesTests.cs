/*
 * Tests how DevicePrefsSaveManager keeps its data in preferences.json, with a temporary folder in
 * place of the player's. Start plays the beginning of the program and End its end, so calling
 * Start twice in a test is a restart. The tests then read the file itself through Stored, or
 * damage it beforehand, to see what survives.
 */
using System.Text.Json;

namespace Core.Tests.App;

public sealed class PreferencesTests : IDisposable
{
    /// <summary>
    /// Field initializers run from top to bottom, so this must stay above _folder, whose
    /// initializer already replaces Engine.App.Folder.
    /// </summary>
    readonly string _before = Engine.App.Folder;
    readonly string _folder = Engine.App.Folder = Directory.CreateTempSubdirectory("player").FullName;
    HeadlessHost? _game;

    public void Dispose()
    {
        // The game ends while its folder still exists and is still set, because ending it may
        // write the preferences.
        End();
        Engine.App.Folder = _before;
        Directory.Delete(_folder, true);
    }

    string FilePath => Path.Combine(_folder, "preferences.json");

    /// <summary>
    /// The file is a dictionary of strings, and the manager's data is one value in it, itself JSON
    /// text. Null means that the file, the key or the value is missing.
    /// </summary>
    string? Stored => !File.Exists(FilePath) ? null
        : JsonSerializer.Deserialize<Dictionary<string, string>>(File.ReadAllText(FilePath))!.GetValueOrDefault(DevicePrefsSaveManager.LocalDataParam);

    DevicePrefsData Start()
    {
        End();
        _game = new(() => new SceneObject());
        LoadTime.Init();
        return ManagersLocator.Add<DevicePrefsSaveManager>()!.PrefsData;
    }

    // Ends the game and removes the managers, as the end of the program does.
    void End()
    {
        _game?.Dispose();
        _game = null;
        ManagersLocator.RemoveAll();
    }

    [Fact]
    public void A_restart_keeps_language_and_notifications()
    {
        var prefs = Start();
        Assert.Equal(Language.Undefined, prefs.ChoosenLanguage);
        Assert.Null(Stored);
        _game!.Pause(true);
        Assert.Equal("""{"ChoosenLanguage":-1,"PushNotifications":[],"PauseTimeStamp":0,"PauseTimeStampMinigames":0}""", Stored);
        _game.Pause(false);

        // Nothing is saved by hand here, so the values come back only if ending the first game
        // writes them.
        prefs.ChoosenLanguage = Language.RU;
        prefs.PushNotifications.AddRange([5, 9]);
        prefs = Start();
        Assert.Equal(Language.RU, prefs.ChoosenLanguage);
        Assert.Equal([5, 9], prefs.PushNotifications);

        DevicePrefsSaveManager.Instance!.DeleteData();
        Assert.Null(Stored);
        Assert.Equal(Language.Undefined, DevicePrefsSaveManager.Instance.PrefsData.ChoosenLanguage);
    }

    [Fact]
    public void A_removed_manager_saves_no_more()
    {
        Start().ChoosenLanguage = Language.DE;
        // Neither the removal nor the later pause may write, or Stored would not be null.
        ManagersLocator.Remove<DevicePrefsSaveManager>(null);
        _game!.Pause(true);
        Assert.Null(Stored);
    }

    /// <summary>
    /// There are two layers of damage. If only the inner text is broken or null, the language
    /// begins anew and "other" stays. If the file itself cannot be read, "other" is lost too, and
    /// the old content must be found in a copy ending in ".unreadable".
    /// </summary>
    [Theory]
    [InlineData("""{"local_data_json":"{\"ChoosenLanguage\":1}","other":"kept"}""", Language.DE, "kept")]
    [InlineData("""{"local_data_json":"{\"ChoosenLanguage\":\"?","other":"kept"}""", Language.Undefined, "kept")]
    [InlineData("""{"local_data_json":null,"other":"kept"}""", Language.Undefined, "kept")]
    [InlineData("""{"local_data_json":"{\"Choos""", Language.Undefined, null)]
    [InlineData("", Language.Undefined, null)]
    public void Damaged_preferences_begin_anew_and_are_kept(string content, Language language, string? other)
    {
        File.WriteAllText(FilePath, content);
        Assert.Equal(language, Start().ChoosenLanguage);
        DevicePrefsSaveManager.Instance!.Save();
        Assert.Equal(other, Preferences.Get("other"));
        // Both sides must agree: a copy with the same content exists exactly when "other" was
        // lost.
        Assert.Equal(other == null, File.Exists(FilePath + ".unreadable") && File.ReadAllText(FilePath + ".unreadable") == content);
        Assert.Empty(_game!.Errors);
    }

    [Fact]
    public void A_disk_that_takes_nothing_is_said_and_the_old_file_stays()
    {
        Start().ChoosenLanguage = Language.FR;
        DevicePrefsSaveManager.Instance!.Save();
        var before = File.ReadAllText(FilePath);
        // A folder that has the name of the temporary file makes the write fail before the real
        // file is touched.
        Directory.CreateDirectory(FilePath + ".tmp");
        DevicePrefsSaveManager.Instance.PrefsData.ChoosenLanguage = Language.IT;
        DevicePrefsSaveManager.Instance.Save();
        Assert.Contains("not saved", Assert.Single(_game!.Errors));
        Assert.Equal(before, File.ReadAllText(FilePath));
        Directory.Delete(FilePath + ".tmp");
    }
}
