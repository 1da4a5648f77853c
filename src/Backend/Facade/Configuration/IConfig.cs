namespace Gaming.Facade.Configuration;

/// <summary>A module's settings: an immutable record whose parameterless construction gives the defaults.</summary>
public interface IConfig
{
    ValidationResult Validate();
}
