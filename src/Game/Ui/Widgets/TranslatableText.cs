namespace Qel.Vo.UI;

public sealed class TranslatableText : Component
{
    internal bool _isUpdateOnStart = true;
    internal string _key = "";
    internal Text? _text;
}
