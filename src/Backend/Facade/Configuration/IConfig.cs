namespace Gaming.Facade.Configuration;

/// <summary>Settings of a module: an immutable record whose parameterless constructor gives the defaults.</summary>
public interface IConfig
{
    ValidationResult Validate();
}
