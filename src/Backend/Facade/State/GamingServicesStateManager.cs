using System.Collections.Immutable;

namespace Gaming.Facade;

public sealed class GamingServicesStateManager : IStateManager
{
    readonly Lock _syncRoot = new();
    volatile ImmutableDictionary<Type, StateRecord> _state = ImmutableDictionary<Type, StateRecord>.Empty;

    public IStateHolder<TState> GetStateHolder<TState>() where TState : class, new() => new StateHolder<TState>(this);

    // Runs the mutation under the lock, so it must only compute the new record.
    ulong Mutate<TState>(ulong? epoch, IStateHolder<TState>.Mutation mutation) where TState : class, new()
    {
        lock (_syncRoot)
        {
            var record = _state.GetValueOrDefault(typeof(TState));
            if (record?.Epoch != epoch) throw new InvalidOperationException("The operation state is already updated by someone else");
            var state = mutation(record?.State as TState ?? new());
            var next = epoch + 1 ?? 0;
            _state = _state.SetItem(typeof(TState), new(next, state));
            return next;
        }
    }

    TState Read<TState>() where TState : class, new() => _state.GetValueOrDefault(typeof(TState))?.State as TState ?? new();

    ulong? GetCurrentEpoch<TState>() => _state.GetValueOrDefault(typeof(TState))?.Epoch;

    sealed record StateRecord(ulong? Epoch, object? State);

    sealed class StateHolder<TState>(GamingServicesStateManager manager) : IStateHolder<TState> where TState : class, new()
    {
        readonly GamingServicesStateManager _manager = manager;
        ulong? _epoch = manager.GetCurrentEpoch<TState>();

        public TState State => _manager.Read<TState>();

        public void Mutate(IStateHolder<TState>.Mutation mutation) => _epoch = _manager.Mutate(_epoch, mutation);

        public void AdmitExternalUpdate() => _epoch = _manager.GetCurrentEpoch<TState>();
    }
}
