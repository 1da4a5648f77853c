using System.Collections.Immutable;
using Gaming.Facade.Configuration;

namespace Gaming.Facade
{
    public sealed record Feedback(string Message, ImmutableHashSet<string> Attachments, IReadOnlyDictionary<string, string> Tags);

    sealed record State;
}

namespace Gaming.Facade.Configuration
{
    sealed record Config : IConfig
    {
        public ValidationResult Validate() => ValidationResult.Valid;
    }
}
