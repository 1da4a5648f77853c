namespace Qel.Vo;

/// <summary>The pool for one effect. It grows when more copies play at the same time.</summary>
public sealed class VFXPoolData(Func<VFXPoolElem> _template)
{
    readonly Stack<VFXPoolElem> _pool = [];

    public SceneObject Spawn(Vector3 spawnPos)
    {
        VFXPoolElem? element;
        while (!_pool.TryPop(out element) || !element.IsAlive()) if (_pool.Count == 0) _pool.Push(Make());
        element.Object.WorldPosition = spawnPos;
        element.Object.SortAt(spawnPos);
        element.Object.Active = true;
        return element.Object;
    }

    VFXPoolElem Make()
    {
        var element = _template();
        element.Object.Active = false;
        element.Configurate(Return);
        return OpenScene.Place(element);
    }

    void Return(VFXPoolElem element)
    {
        element.Object.Active = false;
        _pool.Push(element);
    }
}
