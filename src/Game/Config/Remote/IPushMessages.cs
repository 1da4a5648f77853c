namespace Qel.Vo.Configs;

/// <summary>The service that brings messages to players who are not playing.</summary>
public interface IPushMessages
{
    static IPushMessages? Service { get; set; }

    /// <summary>The address of this device, which is nobody else's business.</summary>
    event Action<string>? TokenReceived;

    /// <summary>Names the sender.</summary>
    event Action<string>? MessageReceived;
}
