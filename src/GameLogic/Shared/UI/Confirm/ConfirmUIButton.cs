/*
 * Fills one button of a question from the entries at its index in the parameter's arrays. Init
 * shows or hides the optional parts anew each time, because the same widget is used again for
 * later questions.
 */
using Engine;

namespace Q9Game;

/// <summary>A button of a question: its text, and optionally a price and a picture.</summary>
public sealed class ConfirmUIButton : UIWindowWidget
{
    /// <summary>Default texts of the buttons. The third is for questions that give it no name of its own.</summary>
    private static readonly TextDefine[] s_names = [TextDefine.ID_LABEL_COMM_CANCEL, TextDefine.ID_LABEL_COMM_CONFIRM, TextDefine.ID_LABEL_COMM_CANCEL];

    [Child("ContainerDesc/Text_ValName")] private ZorText m_textName;
    [Child("ContainerDesc/Img_Extra")] private Image m_imgExtra;
    [Child("ContainerDesc/Text_Extra")] private ZorText m_textExtra;
    [Child("ContainerCost/Text_ValTip")] private ZorText m_textTip;
    [Child("ContainerCost/Image_ValCostIcon")] private Image m_imgCost;

    public void Init(ButtonTipTitleConfirmUIParam param, int index)
    {
        // With an m_btnNum of 2, the buttons 0 and 1 are shown and 2 is hidden. The number reaches
        // up to the last button with an action, so one without an action before it is shown too.
        Show(index < param.m_btnNum);
        var name = param.m_arrBtnName[index];
        m_textName.Text = string.IsNullOrEmpty(name) ? G.R(s_names[index]) : name;
        if (param.m_arrBtnOutLineColor[index] is { } outline)
            m_textName.SceneObject.GetOrAdd<Outline>().Color = UICommonCfg.ParseColor(outline);

        SetText(m_textTip, param.m_arrBtnTip[index]);
        SetText(m_textExtra, param.m_arrExtraText[index]);
        var own = gameObject.Get<Image>()!;
        // Calls UICommonCfg directly, because the SetSprite below would hide the whole button when
        // the question gives it no picture.
        UICommonCfg.SetSprite(own, param.m_arrBtnIcon[index]);
        SetSprite(m_imgCost, param.m_arrBtnCostIcon[index]);
        SetSprite(m_imgExtra, param.m_arrExtraImg[index]);
        // Gray doesn't block the click: ButtonTipTitleConfirmUI runs the action without checking
        // m_isGray.
        UISpriteHelper.Instance.SetGray(own, param.m_isGray[index]);
        UISpriteHelper.Instance.SetGray(m_imgExtra, param.m_isGray[index]);
    }

    private static void SetText(ZorText text, string? value)
    {
        text.SetActive(!string.IsNullOrEmpty(value));
        text.Text = value ?? "";
    }

    private static void SetSprite(Image image, string? sprite)
    {
        image.SceneObject.SetActive(!string.IsNullOrEmpty(sprite));
        UICommonCfg.SetSprite(image, sprite);
    }
}
