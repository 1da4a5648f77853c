using Engine;
using LocalServices.Windows;
using Qel.Vo;
using static Engine.Words;
using static LocalServices.Windows.ServiceWindow;

namespace LocalServices.Store;

/// <summary>Asks whether to buy a product, and says that no real money is taken.</summary>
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

    // Reacts to the release of Escape. The window below reacts to the press, and would be closed too.
    void IFrame.OnFrame()
    {
        if (Input.WentUp(ConsoleKey.Escape)) _answer(false);
    }
}
