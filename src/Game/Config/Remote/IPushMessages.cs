namespace Qel.Vo.Configs;

/// <summary>The service that receives push messages.</summary>
public interface IPushMessages
{
    static IPushMessages? Service { get; set; }

    /// <summary>Passes the push token of this device. The token is private: do not log it.</summary>
    event Action<string>? TokenReceived;

    /// <summary>Passes the sender of the message.</summary>
    event Action<string>? MessageReceived;
}
