namespace Qel.Vo.Configs;

public sealed class MinigamesThreadsConfigStorage : ConfigStorageBase<MinigamesThreadsConfigStorage, MinigamesThreadConfig>
{
    public override string DefaultConfigFileName => "mg_threads";
    public override string OverrideName => "mg_threads_override";

    public MinigamesThreadConfig? GetThreadConfig(int thread) => Data.FirstOrDefault(row => row.Thread == thread);
}
