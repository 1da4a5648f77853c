using Gaming.ServiceModel.Abstractions;
using Gaming.ServiceModel.Authorization.Abstractions;

namespace Gaming.IdentityProvider.Client.V2.Models;

sealed record AssignAccountRequest(string AccessToken);

sealed record RegisterServiceRequest(IReadOnlyCollection<Contract> Contracts, IReadOnlyCollection<Permission> Permissions);

public sealed record ContractIdResponse(string Id);

public sealed record RoleNameResponse(string Name);
