namespace Qel.Vo.ManagersLogic;

public static class ManagersLocator
{
    public static T? Add<T>() where T : class, IBaseManager, new() => default;

    public static T Get<T>() where T : class, IBaseManager => throw new ArgumentException($"Manager not found: {typeof(T).FullName}");

    public static bool Exist<T>() where T : class, IBaseManager => default;

    public static void Remove<T>(T? obj) where T : class, IBaseManager { }

    public static void RemoveAll() { }
}
