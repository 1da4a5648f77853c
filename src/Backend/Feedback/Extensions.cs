using Gaming.Facade.Configuration;
using Gaming.Facade.Operations;

namespace Gaming.Facade;

public static class Extensions
{
    public static SendFeedback.Operation GetSaveData(this IFacadeV1 facade, Feedback feedback) =>
        facade.Start<SendFeedback.Factory, SendFeedback.Operation, Config, State, SendFeedback.Input>(new(feedback));
}
