/*
 * Tests windows in which the player chooses an amount or a set of levels. The tests open a window,
 * let time pass through Frame, and act by simulated touches or by raising a button's click
 * directly. They then read the shown text, or the value that the window's callback has stored in a
 * local variable.
 */
using Engine;
using Q9Game;
using ResDef;

namespace GameLogic.Tests.UI;

public class ChoiceTests : WindowTest
{
    [Fact]
    public void Holding_the_button_increases_the_number_up_to_its_limit()
    {
        var bought = 0u;
        CommonBuyNumUI.BindBuy(FuncType.FUNC_TYPE_XIANDAO, num => bought = num);
        // The limit is 20 and the price two billion, so the full cost of 40,000,000,000 doesn't
        // fit into 32 bits.
        GameEvent.Get<ICommUI>().ShowCommonBuyNumUI(FuncType.FUNC_TYPE_XIANDAO, 20, 2_000_000_000, CurrencyType.CURRENCY_DIAMOND);
        Frame();
        var plus = InputSimulator.PixelOf((RectTransform)Scene.Find("m_goAdd")!.Transform)!.Value;

        InputSimulator.Press(plus);
        // After 0.9 seconds of holding, the number must not have changed yet.
        for (var i = 0; i < 9; i++)
            Frame(0.1f);

        Assert.Equal("1", Text("m_textBuyNum"));
        // At 1.4 seconds the repetition must have begun. The range below leaves room for its exact
        // pace.
        for (var i = 0; i < 5; i++)
            Frame(0.1f);

        Assert.InRange(int.Parse(Text("m_textBuyNum")), 4, 7);
        // Two more seconds are enough to reach the limit, where the number stops and a tip
        // appears.
        for (var i = 0; i < 20; i++)
            Frame(0.1f);

        InputSimulator.Release(plus);
        Frame();

        Assert.Equal("20", Text("m_textBuyNum"));
        Assert.Equal("<color=#cb3646>40000000000</color>", Text("m_textCost"));
        Assert.NotNull(Mgr.GetWindow<TipUI>());
        InputSimulator.Tap("m_btnUse");
        Frame();
        Assert.Equal(20u, bought);
        Assert.Null(Mgr.GetWindow<CommonBuyNumUI>());

        static string Text(string name) => Scene.Find(name)!.Get<ZorText>()!.Text;
    }

    /// <summary>
    /// With five items, 9 is cut to 5 and 0 is raised to 1. A negative number becomes 5, not 1.
    /// </summary>
    [Theory]
    [InlineData("3", "3")]
    [InlineData("9", "5")]
    [InlineData("0", "1")]
    [InlineData("-3", "5")]
    public void A_typed_number_of_goods_is_kept_in_range(string typed, string taken)
    {
        Mgr.ShowWindow<UseGoodsUI>()!.Init(new(UseGoodsType.BatchUse, ItemTips.MakeInfo(1003, 5)));
        var field = Scene.Find("m_inputBuyNum")!.Get<InputField>()!;
        field.Text = typed;
        Assert.Equal(taken, field.Text);
    }

    [Fact]
    public void A_double_click_uses_nothing_where_the_number_is_missing()
    {
        Mgr.ShowWindow<UseGoodsUI>()!.Init(new(UseGoodsType.BatchUse, ItemTips.MakeInfo(1003, 5)));
        Scene.Find("m_inputBuyNum")!.Get<InputField>()!.Text = "";
        Frame();
        var use = InputSimulator.PixelOf((RectTransform)Scene.Find("m_btnUse")!.Transform)!.Value;
        // The first click finds an empty field and the second follows 0.2 seconds later. Neither
        // may use the goods: the window stays, and the number is back at 5.
        for (var i = 0; i < 2; i++)
        {
            InputSimulator.Press(use);
            InputSimulator.Release(use);
            Frame(0.2f);
        }

        Assert.NotNull(Mgr.GetWindow<UseGoodsUI>());
        Assert.Equal("5", Scene.Find("m_inputBuyNum")!.Get<InputField>()!.Text);
    }

    [Fact]
    public void Filter_choices_are_saved_by_type_even_if_the_window_is_just_closed()
    {
        List<int>? chosen = null;
        var folder = Preferences.Folder;
        // A fresh folder keeps earlier choices out of the test and the test's choices out of the
        // usual folder, which is restored at the end.
        Preferences.Folder = Directory.CreateTempSubdirectory().FullName;
        Open(CommonChooseType.ChoosePet);
        Toggle(2);
        Toggle(5);
        // Toggling level 4 twice cancels out, which leaves 2 and 5.
        Toggle(4);
        Toggle(4);
        Mgr.CloseWindow<CommonChooseUI>();

        Open(CommonChooseType.ChoosePet);
        Scene.Find("m_btnOK")!.Get<Button>()!.Clicked.Raise();
        Assert.Equal([2, 5], chosen);

        chosen = null;
        // Nothing is saved for this type, so confirming neither calls back nor closes the window.
        Open(CommonChooseType.ChooseQiYuan);
        Scene.Find("m_btnOK")!.Get<Button>()!.Clicked.Raise();
        Assert.Null(chosen);
        Assert.NotNull(Mgr.GetWindow<CommonChooseUI>());
        Directory.Delete(Preferences.Folder, true);
        Preferences.Folder = folder;

        void Open(CommonChooseType type)
        {
            Frame();
            GameEvent.Get<ICommUI>().ShowCommonChooseUI(new() { m_ChooseType = type, OkBtnCb = levels => chosen = [.. levels] });
        }

        // Levels count from 1, the children from 0.
        static void Toggle(int level) => Scene.Find("m_rectContent")!.Transform.Children[level - 1].Find("m_btnGou")!.Get<Button>()!.Clicked.Raise();
    }
}
