namespace Qel.Utils;

public interface IGrayscaleGroupChangeable
{
    void SetMaterialOverrideActive(bool isActive);
}
