/*
 * Tests the windows that ask for a confirmation or show a notice. Their callbacks are made by
 * Call, which records a name, so that each test can compare Calls with the answers it expects.
 * Questions are opened through the message box or the interface events, and pressed by simulated
 * input or by raising the click.
 */
using Engine;
using Q9Game;

namespace GameLogic.Tests.UI;

public class ConfirmTests : WindowTest
{
    /// <summary>
    /// The second click comes 0.42 or 0.92 seconds after the first, counting the short frame. The
    /// earlier one must be ignored, while the later one answers the second question.
    /// </summary>
    [Theory]
    [InlineData(0.4f, new[] { "first" })]
    [InlineData(0.9f, new[] { "first", "second" })]
    public void A_slow_double_click_answers_only_one_question(float seconds, string[] answered)
    {
        MessageBox.Show("", "", "", "", okCb: AnswerFirst, null);
        Frame();
        // Taken once, because both clicks have to hit the same spot, where the second question
        // shows its button.
        var pixel = InputSimulator.PixelOf((RectTransform)Scene.Find("btnOK")!.Transform)!.Value;
        Click();
        Frame(0.02f);
        Frame(seconds);
        Click();
        Assert.Equal(answered, Calls);

        // Opens the next question from within the answer to the first, which puts a new button
        // under the pointer at once.
        void AnswerFirst()
        {
            Call("first")();
            MessageBox.Show("", "", "", "", okCb: Call("second"), null);
        }

        void Click()
        {
            InputSimulator.Press(pixel);
            InputSimulator.Release(pixel);
            // Handles the click without letting time pass, so only the frames between the clicks
            // count.
            Frame(0);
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

        // After a confirmation, this calls the confirm action at once and opens no window, hence
        // two entries. After a cancellation the question opens again and waits, so only the first
        // answer is recorded.
        ShowQuestion();

        Assert.Equal(expected, Calls);
        Assert.Equal(isAskedAgain, Mgr.GetWindow<ButtonTipTitleConfirmUI>() is not null);
    }

    [Fact]
    public void A_notice_has_one_button_and_can_stay_open_after_a_click()
    {
        var notice = ButtonTipTitleConfirmUIParam.Notice("content", Call("pressed"));
        // Index 0 is the notice's only button. The flag keeps the window open after its click.
        notice.m_clickNoClose[0] = true;
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(notice);
        Frame();

        Assert.True(InputSimulator.Tap("btn1"));
        Frame();

        Assert.Equal(["pressed"], Calls);
        Assert.NotNull(Mgr.GetWindow<ButtonTipTitleConfirmUI>());
        Assert.Null(Scene.Find("btn2"));
        // The notice was given no title, so the general one is expected.
        Assert.Equal(G.R(TextDefine.ID_LABEL_COMM_TIP), Scene.Find("m_textTitle")!.Get<ZorText>()!.Text);
    }

    /// <summary>
    /// The close button and the mask around the window must both count as a cancellation, and each
    /// way calls exactly one callback.
    /// </summary>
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
        // Both questions of a test carry the same tag, which ties the second one to the remembered
        // answer. Action 0 belongs to btn1 and action 1 to btn2.
        var question = new ButtonTipTitleConfirmUIParam { m_content = "content", m_showOnceTag = "tag" };
        question.SetClickAction(0, Call("cancel"));
        question.SetClickAction(1, Call("confirm"));
        GameEvent.Get<IConfirmUI>().ShowTipTitleConfirmUI(question);
    }
}
