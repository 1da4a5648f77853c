namespace Qel.Vo.Data;

[Serializable]
public sealed class IndameActivityAdditionalAtlantis : IngameActivityAdditionalItem
{
    int _waveId = -1;
    int _waveTime = -1;
    int wavesCount;

    public int WaveID => _waveId;
    public int WaveTime => _waveTime;
    public int WaveCount => wavesCount;

    public void Save(int waveId, int time, int waveCount) => (_waveId, _waveTime, wavesCount) = (waveId, time, waveCount);
}
