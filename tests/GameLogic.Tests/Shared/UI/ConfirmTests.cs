using System.Numerics;
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class ConfirmTests : WindowTest
{
    [Theory]
    [InlineData(0.6f, new[] { "first" })]
    [InlineData(0.8f, new[] { "first", "second" })]
    public void A_slow_double_click_answers_only_one_question(float seconds, string[] answered)
    {
        MessageBox.Show("", "", "", "", okCb: AnswerFirst, null);
        Frame();
        var pixel = InputSimulator.PixelOf((RectTransform)Scene.Find("btnOK")!.Transform)!.Value;
        Click(0);
        Click(seconds);
        Assert.Equal(answered, Calls);

        void AnswerFirst()
        {
            Call("first")();
            MessageBox.Show("", "", "", "", okCb: Call("second"), null);
        }

        void Click(float after)
        {
            InputSimulator.Press(pixel);
            InputSimulator.Release(pixel);
            Frame(after);
        }
    }

    /// <param name="isFree">Whether nothing is paid in the window.</param>
    /// <param name="moved">Pixels from the last click before it opened.</param>
    /// <param name="seconds">Time since it opened.</param>
    [Theory]
    [InlineData(false, 50, 0.7f, false)]
    [InlineData(false, 50, 0.9f, true)]
    [InlineData(true, 50, 0.3f, false)]
    [InlineData(true, 50, 0.4f, true)]
    [InlineData(true, 0, 0.6f, false)]
    [InlineData(true, 0, 0.9f, true)]
    public void Who_clicks_while_a_window_opens_by_itself_is_heard_when_he_can_have_seen_it(bool isFree, float moved, float seconds, bool isHeard)
    {
        Show();
        var pixel = InputSimulator.PixelOf((RectTransform)Scene.Find("btnOK")!.Transform)!.Value;
        Mgr.CloseWindow(Mgr.GetSeenTopWindow()!);
        Frame(2);
        Click(pixel with { X = pixel.X + moved }, 0);
        Show();
        Mgr.GetSeenTopWindow()!.IgnoreFirstClicks(isFree);
        Click(pixel, seconds);
        Assert.Equal(isHeard ? ["answered"] : [], Calls);

        void Show()
        {
            MessageBox.Show("", "", "", "", okCb: Call("answered"), null);
            Frame();
        }

        void Click(Vector2 at, float after)
        {
            InputSimulator.Press(at);
            InputSimulator.Release(at);
            Frame(after);
        }
    }

    /// <param name="button">The one that the player presses, with "don't ask again" ticked.</param>
    [Theory]
    [InlineData(0, "btn1", new[] { "cancel" }, true)]
    [InlineData(1, "btn2", new[] { "confirm", "confirm" }, false)]
    public void Only_a_confirmed_question_is_not_asked_again(int button, string node, string[] expected, bool isAskedAgain)
    {
        ShowQuestion();
        Frame();
        Assert.True(InputSimulator.Tap(node), $"button {button} can't be pressed");
        Frame();
        Assert.Null(Mgr.GetWindow<ButtonTipTitleConfirmUI>());

        ShowQuestion();

        Assert.Equal(expected, Calls);
        Assert.Equal(isAskedAgain, Mgr.GetWindow<ButtonTipTitleConfirmUI>() is not null);
    }

    [Fact]
    public void A_notice_has_one_button_and_can_stay_open_after_a_click()
    {
        var notice = ButtonTipTitleConfirmUIParam.Notice("content", Call("pressed"));
        notice.m_clickNoClose[0] = true;
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(notice);
        Frame();

        Assert.True(InputSimulator.Tap("btn1"));
        Frame();

        Assert.Equal(["pressed"], Calls);
        Assert.NotNull(Mgr.GetWindow<ButtonTipTitleConfirmUI>());
        Assert.Null(Scene.Find("btn2"));
        Assert.Equal(G.R(TextDefine.ID_LABEL_COMM_TIP), Scene.Find("m_textTitle")!.Get<ZorText>()!.Text);
    }

    [Theory]
    [InlineData("m_btnComfirm", "bought")]
    [InlineData("m_btnClose", "cancelled")]
    [InlineData("m_btnMask", "cancelled")]
    public void A_purchase_can_be_confirmed_or_cancelled(string node, string expected)
    {
        GameEvent.Get<IShopUI>().ShowNotEnoughConfirmUI(new() { m_confirmCallback = Call("bought"), m_cancelCallback = Call("cancelled") });
        Frame();

        var button = Scene.Find(node)!.Get<Button>()!;
        button.Clicked.Raise();

        Assert.Equal([expected], Calls);
        Assert.Null(Mgr.GetWindow<NotEnoughConfirmUI>());
    }

    private void ShowQuestion()
    {
        var question = new ButtonTipTitleConfirmUIParam { m_content = "content", m_showOnceTag = "tag" };
        question.SetClickAction(0, Call("cancel"));
        question.SetClickAction(1, Call("confirm"));
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(question);
    }
}
