namespace Qel.Vo.UI;

/// <summary>A frame that is always as large as its text needs.</summary>
public sealed class TextContainerResizer(Text text, SceneObject contentToResize, TextContainerResizer.BaseSizesData widthSizeData, TextContainerResizer.BaseSizesData heightSizeData) : Component
{
    /// <summary>What a side of the frame has beyond the text; not fitted, it keeps its size.</summary>
    public readonly record struct BaseSizesData(bool FitMode, float BaseTextSize, float BaseContainerSize)
    {
        public float UpdateSize(float curTextSize) => FitMode ? BaseContainerSize + curTextSize - BaseTextSize : BaseContainerSize;
    }

    public string Text
    {
        get => text.Content;
        set
        {
            text.Content = value;
            ResizeContent();
        }
    }

    public void ResizeContent()
    {
        Layout.Rebuild(text);
        var size = text.Object.Rect.Area.Size;
        contentToResize.Size(widthSizeData.UpdateSize(size.X), heightSizeData.UpdateSize(size.Y));
    }
}
