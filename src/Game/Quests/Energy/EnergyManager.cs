namespace Qel.Vo.Energy;

public sealed class EnergyManager : BaseManager<EnergyManager>
{
    public bool ChangeEnergy(int count, bool auto) => default;
}
