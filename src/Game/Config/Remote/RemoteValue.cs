namespace Qel.Vo.Configs;

/// <summary>A value of the remote configuration, which can be read as different types.</summary>
public readonly record struct RemoteValue(string StringValue)
{
    public bool BooleanValue => new ConfigParam("", StringValue).BoolValue;
    public long LongValue => long.Parse(StringValue, CultureInfo.InvariantCulture);
    public double DoubleValue => double.Parse(StringValue, CultureInfo.InvariantCulture);
}
