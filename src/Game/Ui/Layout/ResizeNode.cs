namespace Qel.Vo;

/// <summary>Fits an object to the size of its content, and then updates the nodes above it.</summary>
public class ResizeNode : Component
{
    public enum FitMode { Unconstrained, MinSize, PreferredSize }

    internal FitMode _horizontalFit, _verticalFit;

    /// <summary>The nearest resize node above this one.</summary>
    public ResizeNode? ParentNode => Object.Parent?.FindUp<ResizeNode>();

    public virtual void CalculateFit()
    {
        var rect = Object.Rect;
        rect.Size = new(_horizontalFit == FitMode.Unconstrained ? rect.Size.X : float.NaN, _verticalFit == FitMode.Unconstrained ? rect.Size.Y : float.NaN);
        var wanted = rect.Measure();
        rect.Size = new(Fit(_horizontalFit, rect.Size.X, rect.LeastSize.X, wanted.X), Fit(_verticalFit, rect.Size.Y, rect.LeastSize.Y, wanted.Y));
    }

    public virtual void Rebuild(bool hierarchy)
    {
        CalculateFit();
        OnNodeResized();
        if (hierarchy) ParentNode?.Rebuild(true);
    }

    protected virtual void OnNodeResized() { }

    static float Fit(FitMode mode, float now, float least, float wanted) => mode switch
    {
        FitMode.MinSize => least,
        FitMode.PreferredSize => wanted,
        _ => now,
    };
}
