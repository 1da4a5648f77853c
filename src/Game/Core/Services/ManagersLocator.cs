/*
 * Managers are keyed by class: Add creates and registers one, Get and Exist look it up, and both
 * ways of removal end in the private Remove.
 */
namespace Qel.Vo.ManagersLogic;

/// <summary>Holds one manager of each class.</summary>
public static class ManagersLocator
{
    static readonly Dictionary<Type, IBaseManager> _managers = [];

    /// <summary>Creates and registers a manager. Null when its class already has one.</summary>
    public static T? Add<T>() where T : class, IBaseManager, new()
    {
        if (Exist<T>())
        {
            Log.Warning($"Manager {typeof(T)} already exists");
            return null;
        }
        var manager = new T();
        _managers.Add(typeof(T), manager);
        // Must follow the registration, because BaseManager fetches its instance through Get,
        // which throws for an unregistered class.
        manager.UpdateContextInstance();
        return manager;
    }

    public static T Get<T>() where T : class, IBaseManager =>
        _managers.TryGetValue(typeof(T), out var manager) ? (T)manager : throw new ArgumentException($"Manager not found: {typeof(T).FullName}");

    public static bool Exist<T>() where T : class, IBaseManager => _managers.ContainsKey(typeof(T));

    /// <summary>
    /// Looks up the object's runtime class, or T for null. Whichever manager is registered under
    /// that class is removed, even if it is another object.
    /// </summary>
    public static void Remove<T>(T? obj) where T : class, IBaseManager => Remove(obj?.GetType() ?? typeof(T));

    public static void RemoveAll()
    {
        foreach (var type in _managers.Keys.ToArray()) Remove(type);
    }

    static void Remove(Type type)
    {
        if (!_managers.TryGetValue(type, out var manager)) return;
        // The manager is still registered here, so its Clear can reach it through Get.
        manager.Clear();
        _managers.Remove(type);
    }
}
