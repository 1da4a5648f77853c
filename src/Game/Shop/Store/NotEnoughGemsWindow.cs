namespace Qel.Vo.UI;

/// <summary>Tells that crystals are missing, and opens the store.</summary>
[Window("Ui/NotEnoughGemsWindow", WindowType.Popup, 0)]
public sealed partial class NotEnoughGemsWindow : Window
{
    public static void OpenCrystalShop()
    {
        UIManager.Instance.Hide();
        UIManager.Instance.Show<StoreWindow>(new StoreWindowArgs(IsAutoShow: false));
    }

    protected override void OnCreated() => _okButton.Click += OpenCrystalShop;
}
