namespace Qel.Vo.UI;

/// <summary>Says that crystals are missing, and leads to where there are some.</summary>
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
