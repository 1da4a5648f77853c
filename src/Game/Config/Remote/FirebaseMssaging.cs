namespace Qel.Vo.Configs;

public static class FirebaseMssaging
{
    static bool _isInitialized;

    public static void Initialize()
    {
        if (_isInitialized || IPushMessages.Service is not { } service) return;
        _isInitialized = true;
        service.TokenReceived += OnTokenReceived;
        service.MessageReceived += OnMessageReceived;
    }

    internal static void OnTokenReceived(string token)
    {
        Log.Info("Received Registration Token");
        if (token != "" && PrivacyPolicy.IsCountingAllowed) IAttribution.Service?.SetDeviceToken(token);
    }

    internal static void OnMessageReceived(string sender) => Log.Info($"Received a new message from: {sender}");
}
