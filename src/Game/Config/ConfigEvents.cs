namespace Qel.Vo.Events
{
    public sealed class LocalizationUpdateEvent : EventBase;
}

namespace Qel.Events
{
    public sealed class FirebaseConfigsUpdateEvent : EventBase;
}
