namespace Qel.Vo.Data;

/// <summary>Holds either a static or a dynamic type in a form that can be saved.</summary>
[Serializable]
public sealed class ActorTypeSerialized
{
    ActorStaticType _staticType;
    ActorDynamicType _dynamicType;

    public ActorTypeSerialized() { }

    public ActorTypeSerialized(Enum? e) => SetType(e);

    public Enum? CurType => _staticType != 0 ? _staticType : _dynamicType != 0 ? _dynamicType : null;

    public void SetType(Enum? e)
    {
        if (e is ActorStaticType staticType) _staticType = staticType;
        else if (e is ActorDynamicType dynamicType) _dynamicType = dynamicType;
        else Log.Error($"Cant Serialize ActorType {e}");
    }
}
