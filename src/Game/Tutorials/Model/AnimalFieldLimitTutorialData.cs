namespace Qel.Vo.Data;

[Serializable]
public sealed class AnimalFieldLimitTutorialData
{
    int _showCount;
    long _lastShowTime;
}
