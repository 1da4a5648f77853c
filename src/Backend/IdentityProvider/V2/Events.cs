using Gaming.ServiceModel.Abstractions;
using Gaming.ServiceModel.Authorization.Abstractions;

namespace Gaming.IdentityProvider.Contracts.V2.Events
{
    /// <summary>An event of the identity service's history.</summary>
    public abstract record IdentityEvent(IdentityEventId Id, string AggregationRootId, UserId? OriginatorId, DateTimeOffset OccurredAt)
    {
        public abstract string AggregationRootType { get; }

        public abstract string Type { get; }
    }
}

namespace Gaming.IdentityProvider.Contracts.V2.Events.Users
{
    public abstract record UserEvent(IdentityEventId Id, UserId UserId, UserId? OriginatorId, DateTimeOffset OccurredAt) : IdentityEvent(Id, UserId.ToString(), OriginatorId, OccurredAt)
    {
        public new UserId AggregationRootId => UserId;

        public override string AggregationRootType => "user";
    }

    public sealed record UserAttributeAddedEvent(IdentityEventId Id, UserId UserId, string Attribute, string Value, UserId? OriginatorId, DateTimeOffset OccurredAt) : UserEvent(Id, UserId, OriginatorId, OccurredAt)
    {
        public const string EventType = "user-attribute-added";

        public override string Type => EventType;
    }

    public sealed record UserAttributeRemovedEvent(IdentityEventId Id, UserId UserId, string Attribute, string Value, UserId? OriginatorId, DateTimeOffset OccurredAt) : UserEvent(Id, UserId, OriginatorId, OccurredAt)
    {
        public const string EventType = "user-attribute-removed";

        public override string Type => EventType;
    }

    public sealed record UserRoleAssignedEvent(IdentityEventId Id, UserId UserId, string RoleName, UserId? OriginatorId, DateTimeOffset OccurredAt) : UserEvent(Id, UserId, OriginatorId, OccurredAt)
    {
        public const string EventType = "user-role-assigned";

        public override string Type => EventType;
    }

    public sealed record UserRoleRemovedEvent(IdentityEventId Id, UserId UserId, string RoleName, UserId? OriginatorId, DateTimeOffset OccurredAt) : UserEvent(Id, UserId, OriginatorId, OccurredAt)
    {
        public const string EventType = "user-role-removed";

        public override string Type => EventType;
    }

    public sealed record UserScopeAddedEvent(IdentityEventId Id, UserId UserId, string Scope, string Value, UserId? OriginatorId, DateTimeOffset OccurredAt) : UserEvent(Id, UserId, OriginatorId, OccurredAt)
    {
        public const string EventType = "user-scope-added";

        public override string Type => EventType;
    }

    public sealed record UserScopeClearedEvent(IdentityEventId Id, UserId UserId, string Scope, UserId? OriginatorId, DateTimeOffset OccurredAt) : UserEvent(Id, UserId, OriginatorId, OccurredAt)
    {
        public const string EventType = "user-scope-cleared";

        public override string Type => EventType;
    }

    public sealed record UserScopeRemovedEvent(IdentityEventId Id, UserId UserId, string Scope, string Value, UserId? OriginatorId, DateTimeOffset OccurredAt) : UserEvent(Id, UserId, OriginatorId, OccurredAt)
    {
        public const string EventType = "user-scope-removed";

        public override string Type => EventType;
    }

    public sealed record UserScopeSetEvent(IdentityEventId Id, UserId UserId, string Scope, string Value, UserId? OriginatorId, DateTimeOffset OccurredAt) : UserEvent(Id, UserId, OriginatorId, OccurredAt)
    {
        public const string EventType = "user-scope-set";

        public override string Type => EventType;
    }
}

namespace Gaming.IdentityProvider.Contracts.V2.Events.Roles
{
    public abstract record RoleEvent(IdentityEventId Id, string AggregationRootId, UserId? OriginatorId, DateTimeOffset OccurredAt) : IdentityEvent(Id, AggregationRootId, OriginatorId, OccurredAt)
    {
        public override string AggregationRootType => "role";
    }

    public sealed record RoleRegisteredEvent(IdentityEventId Id, string AggregationRootId, bool IsDefaultRole, bool IsContractRole, UserId? OriginatorId, DateTimeOffset OccurredAt) : RoleEvent(Id, AggregationRootId, OriginatorId, OccurredAt)
    {
        public const string EventType = "role-registered";

        public override string Type => EventType;
    }

    public sealed record RoleModifiedEvent(IdentityEventId Id, string AggregationRootId, bool IsDefaultRole, bool IsContractRole, UserId? OriginatorId, DateTimeOffset OccurredAt) : RoleEvent(Id, AggregationRootId, OriginatorId, OccurredAt)
    {
        public const string EventType = "role-modified";

        public override string Type => EventType;
    }

    public sealed record RoleRemovedEvent(IdentityEventId Id, string AggregationRootId, UserId? OriginatorId, DateTimeOffset OccurredAt) : RoleEvent(Id, AggregationRootId, OriginatorId, OccurredAt)
    {
        public const string EventType = "role-removed";

        public override string Type => EventType;
    }

    public sealed record RolePermissionAddedEvent(IdentityEventId Id, string AggregationRootId, Permission Permission, UserId? OriginatorId, DateTimeOffset OccurredAt) : RoleEvent(Id, AggregationRootId, OriginatorId, OccurredAt)
    {
        public const string EventType = "role-permission-added";

        public override string Type => EventType;
    }

    public sealed record RolePermissionAreaModifiedEvent(IdentityEventId Id, string AggregationRootId, Permission Permission, UserId? OriginatorId, DateTimeOffset OccurredAt) : RoleEvent(Id, AggregationRootId, OriginatorId, OccurredAt)
    {
        public const string EventType = "role-permission-area-modified";

        public override string Type => EventType;
    }

    public sealed record RolePermissionRemovedEvent(IdentityEventId Id, string AggregationRootId, string OperationId, UserId? OriginatorId, DateTimeOffset OccurredAt) : RoleEvent(Id, AggregationRootId, OriginatorId, OccurredAt)
    {
        public const string EventType = "role-permission-removed";

        public override string Type => EventType;
    }
}

namespace Gaming.IdentityProvider.Contracts.V2.Events.Services
{
    public abstract record ServiceEvent(IdentityEventId Id, string AggregationRootId, UserId? OriginatorId, DateTimeOffset OccurredAt) : IdentityEvent(Id, AggregationRootId, OriginatorId, OccurredAt)
    {
        public override string AggregationRootType => "service";
    }

    public sealed record ServiceRegisteredEvent(IdentityEventId Id, string AggregationRootId, UserId PrincipalId, UserId? OriginatorId, DateTimeOffset OccurredAt) : ServiceEvent(Id, AggregationRootId, OriginatorId, OccurredAt)
    {
        public const string EventType = "service-registered";

        public override string Type => EventType;
    }

    public sealed record ServiceRemovedEvent(IdentityEventId Id, string AggregationRootId, UserId? OriginatorId, DateTimeOffset OccurredAt) : ServiceEvent(Id, AggregationRootId, OriginatorId, OccurredAt)
    {
        public const string EventType = "service-removed";

        public override string Type => EventType;
    }

    public sealed record ServiceContractRegisteredEvent(IdentityEventId Id, string AggregationRootId, ContractDefinition Contract, UserId? OriginatorId, DateTimeOffset OccurredAt) : ServiceEvent(Id, AggregationRootId, OriginatorId, OccurredAt)
    {
        public const string EventType = "service-contract-registered";

        public override string Type => EventType;
    }

    public sealed record ServiceContractRemovedEvent(IdentityEventId Id, string AggregationRootId, string ContractId, UserId? OriginatorId, DateTimeOffset OccurredAt) : ServiceEvent(Id, AggregationRootId, OriginatorId, OccurredAt)
    {
        public const string EventType = "service-contract-removed";

        public override string Type => EventType;
    }

    public sealed record ServiceContractOperationRegisteredEvent(IdentityEventId Id, string AggregationRootId, string ContractId, Operation Operation, UserId? OriginatorId, DateTimeOffset OccurredAt) : ServiceEvent(Id, AggregationRootId, OriginatorId, OccurredAt)
    {
        public const string EventType = "service-contract-operation-registered";

        public override string Type => EventType;
    }

    public sealed record ServiceContractOperationRemovedEvent(IdentityEventId Id, string AggregationRootId, string ContractId, string OperationId, UserId? OriginatorId, DateTimeOffset OccurredAt) : ServiceEvent(Id, AggregationRootId, OriginatorId, OccurredAt)
    {
        public const string EventType = "service-contract-operation-removed";

        public override string Type => EventType;
    }
}
