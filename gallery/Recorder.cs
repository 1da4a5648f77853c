using Engine;

namespace Gallery;

/// <summary>Writes every sound as a .wav file, for listening or measuring.</summary>
static class Recorder
{
    public static int Record(string folder)
    {
        Directory.CreateDirectory(folder);
        var book = Speaker.Recordings.Book;
        Parallel.ForEach(book.Names, name => Recording.Of(book.Find(name)!).Save(Path.Combine(folder, name.Replace('/', ' ') + ".wav")));
        Console.WriteLine($"{book.Names.Count} sounds");
        return 0;
    }
}
