namespace Gaming.ServiceModel.Abstractions;

public interface IResource
{
    string Id { get; }
}

public interface IResourceCollection<TResource> where TResource : IResource
{
    Task<TResource> GetAsync(string id);

    Task CreateAsync(TResource item);

    Task CreateOrReplaceAsync(TResource item);

    Task PatchAsync(Patch<TResource> patch);
}
