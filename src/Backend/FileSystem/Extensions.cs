using Gaming.Facade.Operations;

namespace Gaming.Facade
{
    public static class Extensions
    {
        /// <summary>Deletes every file that the client has written into this folder.</summary>
        public static Cleanup.Operation Cleanup(this IFacadeV1 facade, string appDataPath) =>
            facade.Start<Cleanup.Factory, Cleanup.Operation, State, Cleanup.Input>(new(appDataPath));
    }
}

namespace Gaming.Facade.Internal
{
    public static class Extensions
    {
        public static ReadFile<T>.Operation ReadFile<T>(this IFacadeV1 facade, string path, ReadFile<T>.ReadAsync readAsync) =>
            facade.Start<ReadFile<T>.Factory, ReadFile<T>.Operation, Configuration.Config, State, ReadFile<T>.Input>(new(path, readAsync));

        public static ReadFilesByPattern<T>.Operation ReadFilesByPattern<T>(this IFacadeV1 facade, string pattern, ReadFilesByPattern<T>.ReadAsync readAsync) =>
            facade.Start<ReadFilesByPattern<T>.Factory, ReadFilesByPattern<T>.Operation, Configuration.Config, State, ReadFilesByPattern<T>.Input>(new(pattern, readAsync));

        /// <summary>Replaces a file as a whole. With a name for it, the former file is kept.</summary>
        public static WriteFileByReplace.Operation WriteFileByReplace(this IFacadeV1 facade, string path, WriteFileByReplace.WriteAsync writeAsync, string? keepReplacedAs = null) =>
            facade.Start<WriteFileByReplace.Factory, WriteFileByReplace.Operation, Configuration.Config, State, WriteFileByReplace.Input>(new(path, writeAsync, keepReplacedAs));

        public static DeleteFile.Operation DeleteFile(this IFacadeV1 facade, string path) =>
            facade.Start<DeleteFile.Factory, DeleteFile.Operation, Configuration.Config, State, DeleteFile.Input>(new(path));
    }
}
