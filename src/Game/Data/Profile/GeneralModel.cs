namespace Qel.Vo.Data;

[Serializable]
public sealed class GeneralModel : IPlayerModel
{
    int _autoMergeFreeCount = -1;
    public int LastPlayAdDay = -1;
    public ActorStaticType AdDropObject;
    public bool IsAdDropTaken;

    /// <summary>The initial value comes from the remote configuration, on first use.</summary>
    public int AutoMergeFreeCount
    {
        get
        {
            if (_autoMergeFreeCount < 0) _autoMergeFreeCount = (int)FirebaseConfigs.GetConfig("auto_merge_free_count").LongValue;
            return _autoMergeFreeCount;
        }
        set => _autoMergeFreeCount = value;
    }

    public void Init(bool isNewCreatedObject) => AdDropObject = ShopWindowAdCard.GetAdDropObject();

    public void Dispose() { }
}
