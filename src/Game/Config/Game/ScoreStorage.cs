namespace Qel.Vo.Configs;

public sealed class ScoreStorage : ConfigStorageBase<ScoreStorage, ScoreParams>
{
    public override string DefaultConfigFileName => "score_temp";

    public ScoreParams[] GetAllScoreParams() => Data;
}
