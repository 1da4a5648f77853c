namespace Qel.Vo.UI;

/// <summary>Fits a frame to the size of its text.</summary>
public sealed class TextContainerResizer(Text text, SceneObject contentToResize, TextContainerResizer.BaseSizesData widthSizeData, TextContainerResizer.BaseSizesData heightSizeData) : Component
{
    /// <summary>The sizes of text and frame in the template. With FitMode off, the frame keeps its size.</summary>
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
