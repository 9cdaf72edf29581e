/*
 * Shows a card with the player's name and shares a screenshot of it through the messenger. Either
 * share button starts a coroutine that hides the buttons, waits for the frame to be drawn, writes
 * the card's pixels to a PNG file and passes its path on. The buttons return afterwards, whether
 * or not writing succeeded.
 */
using System.Collections;
using Engine;

namespace Q9Game;

/// <summary>A card with the player's name, which is shared as a picture.</summary>
public sealed class WeChatShareActUI : UIWindow
{
    private const int c_chat = 0, c_timeline = 1; // where the messenger shows the picture

    private RectTransform m_rectCard;
    private Image m_imgLogo;
    private ZorText m_textName;
    private Button m_btnClose, m_btnShare, m_btnShare1;
    private GameCoroutine? m_capture;

    private static string FilePath => Path.Combine(App.SaveFolder, "share.png");

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty()
    {
        m_btnShare.Clicked.Add(() => ShareCard(c_chat));
        m_btnShare1.Clicked.Add(() => ShareCard(c_timeline));
    }

    protected override void OnCreate()
    {
        // The logo's object is only active if a picture was set for it.
        m_imgLogo.SceneObject.SetActive(UIReleaseTextureHelper.SetReleaseLogo(m_imgLogo, "logo_erweima", makePixelPerfect: true));
        m_textName.Text = DataCenterSys.Instance.m_curPlayerData?.roleName ?? "";
    }

    private void ShareCard(int type)
    {
        // The field is set while a capture runs, so a second tap can't start another one that
        // writes the same file.
        if (m_capture is null)
            m_capture = StartCoroutine("IECaptureScreenshot", CaptureScreenshot(type));
    }

    private IEnumerator CaptureScreenshot(int type)
    {
        ShowButtons(false);
        // The hidden buttons vanish only with the next drawn frame; reading earlier would leave
        // them in the picture. The wait also puts the reset of m_capture after its assignment in
        // ShareCard.
        yield return Wait.EndOfFrame;
        if (Guard.Run(this, static window => window.WritePicture()))
            DZorLib.WechatShare(FilePath, type);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_SHARE_ACTIVE_FAIL);

        ShowButtons(true);
        m_capture = null;
    }

    private void WritePicture()
    {
        // Clipped to the screen, as there are no pixels to read beyond it. A card from x -10 to
        // 500 gives a width of 500.
        var card = UIMgr!.Camera!.ScreenRectOf(m_rectCard).Intersect(new(System.Numerics.Vector2.Zero, Screen.Size));
        // The size is truncated once and used for both reading and encoding, so the two agree.
        var (width, height) = ((int)card.Width, (int)card.Height);
        SafeFile.Write(FilePath, PictureCodec.EncodePng(width, height, ScreenCapture.Read(new Rect((int)card.XMin, (int)card.YMin, width, height))));
    }

    private void ShowButtons(bool isShown)
    {
        foreach (var button in (Button[])[m_btnClose, m_btnShare, m_btnShare1])
            button.SceneObject.SetActive(isShown);
    }
}
