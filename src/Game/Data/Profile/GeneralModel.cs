namespace Qel.Vo.Data;

[Serializable]
public sealed class GeneralModel : IPlayerModel
{
    int _autoMergeFreeCount = -1;
    public int LastPlayAdDay = -1;
    public ActorStaticType AdDropObject;
    public bool IsAdDropTaken;

    public int AutoMergeFreeCount { get => Math.Max(_autoMergeFreeCount, 0); set => _autoMergeFreeCount = value; }

    public void Init(bool isNewCreatedObject) { }

    public void Dispose() { }
}
