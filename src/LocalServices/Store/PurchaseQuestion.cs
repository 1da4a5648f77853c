using Engine;
using LocalServices.Windows;
using Qel.Vo;
using static Engine.Words;
using static LocalServices.Windows.ServiceWindow;

namespace LocalServices.Store;

/// <summary>Asks whether something is to be bought, and says that its price is only played.</summary>
public sealed class PurchaseQuestion : Component, IFrame
{
    readonly Button _buy = new(), _cancel = new();
    readonly Action<bool> _answer;

    public PurchaseQuestion(string name, StoreProduct product, Action<bool> answer)
    {
        _answer = answer;
        Build(ServiceWindow.Panel(480, 310,
        [
            Say(name, 26, Brown).Height(36),
            Say(product.PriceString, 36, Brown).Height(44),
            Say(Translate("[store_question_text]"), 16, Tan).Height(42),
            Even(16, [No(_cancel, Translate("[win_question_cancel]")), Yes(_buy, Translate("[store_question_buy]"))]).Height(60),
        ]));
    }

    protected override void OnCreated()
    {
        _buy.Click += () => _answer(true);
        _cancel.Click += () => _answer(false);
    }

    // The window below answers when the key goes down: it must not be closed as well.
    void IFrame.OnFrame()
    {
        if (Input.WentUp(ConsoleKey.Escape)) _answer(false);
    }
}
