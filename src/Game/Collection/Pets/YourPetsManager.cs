namespace Qel.Vo;

/// <summary>Opens the book of birds.</summary>
public sealed partial class YourPetsManager
{
    public void ShowWindow() { }
}
