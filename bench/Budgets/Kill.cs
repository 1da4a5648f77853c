using System.Diagnostics;
using Qel.Vo;

namespace Bench.Budgets;

/// <summary>Kills the game while it saves, damages its files and fills its disk. The next start must find the last complete save, or report what happened.</summary>
sealed class Kill : Budget
{
    const int Lanes = 3;

    readonly List<string> _faults = [];

    public override IEnumerable<Line> Measure()
    {
        var rounds = Tries ?? 250;
        var damages = 2 * rounds;
        yield return Count($"starts without the last save, of {rounds} after a kill", () => Task.WaitAll(Enumerable.Range(0, Lanes).Select(lane => Task.Run(() => InFolder(folder => EndWhileSaving(folder, lane, rounds / Lanes + (lane < rounds % Lanes ? 1 : 0)))))));
        yield return Count($"starts that lost a save or hid its loss, of {damages} with damaged files", () => InFolder(folder => DamageFiles(folder, damages)));
        yield return Count("saves lost to a full disk", () => InFolder(FillDisk));
    }

    Line Count(string what, Action work)
    {
        _faults.Clear();
        work();
        foreach (var fault in _faults.Take(10)) Console.Error.WriteLine(fault);
        return new(_faults.Count, 0, what);
    }

    void EndWhileSaving(string folder, int lane, int rounds)
    {
        var (luck, saved) = (new Random(lane), 0UL);
        for (var i = 0; i <= rounds; i++)
        {
            using var game = Itself.Start("save-until-killed", folder);
            var first = game.StandardOutput.ReadLine();
            if (first?.Split(' ') is ["loaded", var number])
            {
                // The last save may have been complete before the game could report it.
                var loaded = ulong.Parse(number);
                if (loaded < saved || loaded > saved + 1) Fault($"Start {i} has save {loaded}, but {saved} was the last.");
                saved = loaded;
            }
            else Fault($"Start {i} ended: {first}");
            // A save takes some milliseconds, and longer before the code is warm.
            Thread.Sleep(luck.Next(luck.Next(4) == 0 ? 300 : 60));
            game.Kill();
            while (game.StandardOutput.ReadLine() is { } line)
                if (line.Split(' ') is ["saved", var done]) saved = ulong.Parse(done);
            game.WaitForExit();
        }
    }

    void DamageFiles(string folder, int damages)
    {
        var (luck, original) = (new Random(5), Path.Combine(folder, "original"));
        Directory.CreateDirectory(original);
        using (var game = new SavingGame(original))
            for (var i = 0; i < 3; i++) game.Save();
        for (var i = 0; i < damages; i++)
        {
            var copy = Path.Combine(folder, $"copy{i}");
            Directory.CreateDirectory(copy);
            var files = Directory.GetFiles(original);
            foreach (var file in files) File.Copy(file, Path.Combine(copy, Path.GetFileName(file)));
            // Damages mostly the save alone, often another file, sometimes both.
            var other = Path.GetFileName(files[luck.Next(files.Length)]);
            string[] names = luck.Next(3) switch { 0 => [other], 1 => [.. new[] { "user.save", other }.Distinct()], _ => ["user.save"] };
            var hurt = string.Concat(names.Select(name => Damage(Path.Combine(copy, name), luck)));
            var least = names is ["user.save"] ? 2UL : names.Length == 1 ? 3UL : 0;
            try
            {
                ulong loaded, next;
                using (var game = new SavingGame(copy))
                {
                    loaded = game.Loaded;
                    if (loaded < least) Fault($"{hurt}: save {loaded}, but {least} was whole.");
                    if (loaded < 3 && game.Said.Count == 0) Fault($"{hurt}: save {loaded} without a word.");
                    if (loaded < 3 && !hurt.Contains("user.save deleted") && !Directory.EnumerateFiles(copy, "*.damaged-*").Any()) Fault($"{hurt}: the damaged save is gone.");
                    next = game.Save();
                }
                using var again = new SavingGame(copy);
                if (next == 0 || again.Loaded != next) Fault($"{hurt}: afterwards save {next} was written and {again.Loaded} found.");
            }
            catch (Exception ex) { Fault($"{hurt}: {ex.Message}"); }
            Directory.Delete(copy, recursive: true);
        }
    }

    static string Damage(string path, Random luck)
    {
        var bytes = File.ReadAllBytes(path);
        var (name, place) = (Path.GetFileName(path), luck.Next(Math.Max(1, bytes.Length)));
        switch (luck.Next(5))
        {
            case 0: File.Delete(path); return $"{name} deleted ";
            case 1: File.WriteAllBytes(path, []); return $"{name} emptied ";
            case 2: File.WriteAllBytes(path, bytes[..place]); return $"{name} cut at {place} ";
            default:
                if (bytes.Length > 0) bytes[place] ^= (byte)(1 << luck.Next(8));
                File.WriteAllBytes(path, bytes);
                return $"{name} flipped at {place} ";
        }
    }

    // Mounts a small disk of its own. Without the rights for that, this part is skipped.
    void FillDisk(string folder)
    {
        if (!OperatingSystem.IsLinux() || !Mount("mount", "-t", "tmpfs", "-o", "size=1m", "wrenfield", folder))
        {
            Console.Error.WriteLine("kill: a full disk was not tried, since no small one can be made here.");
            return;
        }
        try
        {
            ulong last;
            var rest = Path.Combine(folder, "rest");
            using (var game = new SavingGame(folder))
            {
                game.Save();
                last = game.Save();
                Fill(rest);
                for (var i = 0; i < 5; i++)
                    if (game.Save() != 0) Fault("A save on a full disk was reported as done.");
            }
            using (var game = new SavingGame(folder))
                if (game.Loaded != last) Fault($"After a full disk save {game.Loaded} was found instead of {last}.");
            File.Delete(rest);
            ulong next;
            using (var game = new SavingGame(folder)) next = game.Save();
            using (var game = new SavingGame(folder))
                if (next == 0 || game.Loaded != next) Fault($"With room again, save {next} was written and {game.Loaded} found.");
        }
        finally { Mount("umount", folder); }
    }

    static void Fill(string path)
    {
        using var file = new FileStream(path, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
        try
        {
            while (true) file.Write(new byte[512]);
        }
        catch (IOException) { }
    }

    static bool Mount(string command, params string[] arguments)
    {
        try
        {
            using var process = Process.Start(new ProcessStartInfo(command, arguments) { RedirectStandardError = true })!;
            process.WaitForExit();
            return process.ExitCode == 0;
        }
        catch (System.ComponentModel.Win32Exception) { return false; }
    }

    static void InFolder(Action<string> work)
    {
        var folder = Directory.CreateTempSubdirectory("wrenfield-").FullName;
        try { work(folder); }
        finally { Directory.Delete(folder, recursive: true); }
    }

    void Fault(string text)
    {
        lock (_faults) _faults.Add(text);
    }
}
