/*
 * Keeps two flags in the profile: IsInfoIngamePanelActive starts true and IsBgLoadAllowed false,
 * and neither needs setup or cleanup.
 */
namespace Qel.Vo.Common.Data;

[Serializable]
public sealed class UiModel : IPlayerModel
{
    public bool IsInfoIngamePanelActive = true;
    bool _isBgLoadAllowed;

    public bool IsBgLoadAllowed { get => _isBgLoadAllowed; set => _isBgLoadAllowed = value; }

    public void Init(bool isNewCreatedObject) { }

    public void Dispose() { }
}
