namespace Qel.Vo;

public sealed class AutoMergeButton : Component
{
    protected override void OnCreated() => Object.Find<Button>()!.Click += () => UIManager.Instance.Show<AutoMergeWindow>();
}
