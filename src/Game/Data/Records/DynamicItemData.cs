namespace Qel.Vo.Data;

[Serializable]
public class DynamicItemData(ActorDynamicType objectType, Vector3 curPos) : ActorItemData
{
    public ActorDynamicType ObjectType = objectType;
    public Vector3 currentPosition = curPos;
    bool _isMovingOnPath;
    Vector3 _pathTargetPosition;

    public override Enum CurType => ObjectType;
    public bool IsMovingOnPath { get => _isMovingOnPath; set => _isMovingOnPath = value; }
    public Vector3 PathTargetPosition { get => _pathTargetPosition; set => _pathTargetPosition = value; }
}
