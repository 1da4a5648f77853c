using Gaming.Facade.Configuration;
using Gaming.Facade.Operations;

namespace Gaming.Facade.Internal;

public static class Extensions
{
    public static GetServerUrl.Operation GetServerUrl(this IFacadeV1 facade) =>
        facade.Start<GetServerUrl.Factory, GetServerUrl.Operation, Config, State, GetServerUrl.Input>(new());

    public static GetRetryCount.Operation GetRetryCount(this IFacadeV1 facade) =>
        facade.Start<GetRetryCount.Factory, GetRetryCount.Operation, Config, State, GetRetryCount.Input>(new());

    public static GetRetryInterval.Operation GetRetryInterval(this IFacadeV1 facade) =>
        facade.Start<GetRetryInterval.Factory, GetRetryInterval.Operation, Config, State, GetRetryInterval.Input>(new());

    public static GetHttpClient.Operation GetHttpClient(this IFacadeV1 facade) =>
        facade.Start<GetHttpClient.Factory, GetHttpClient.Operation, Config, State, GetHttpClient.Input>(new());

    public static LoadHttpState.Operation LoadHttpState(this IFacadeV1 facade) =>
        facade.Start<LoadHttpState.Factory, LoadHttpState.Operation, Config, State, LoadHttpState.Input>(new());
}
