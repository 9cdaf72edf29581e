using Engine;

namespace Q9Game;

/// <summary>Preview of the selected item, with how to get it.</summary>
public sealed partial class HeadSettingUI
{
    private SceneObject m_goCost;
    private Image m_imgCostTYpe;
    private ZorText m_textHeadName, m_textHeadDesc, m_textTimeLimit, m_textOtherDesc, m_textCostValue;
    [Child] private PlayerTitleItem m_goTitleNode;

    private void ShowPreview(PlayerHeadItemParam selected)
    {
        m_playerHeadItem.gameObject.SetActive(selected.m_titleConfig is null);
        m_goTitleNode.SetTitleFrame(selected.m_titleConfig);
        if (selected.m_chatFrameConfig is not null)
            m_playerHeadItem.Preview(selected);
        else if (selected.m_titleConfig is null)
            ShowHeadInFrame();

        m_textHeadName.Text = selected.Name;
        m_textHeadDesc.Text = selected.Desc;
        m_textOtherDesc.Text = selected.ActiveDesc;
        m_textTimeLimit.Text = selected.m_isCustom ? "" : HeadTexts.FormatValidity(selected);
        ShowHowToGet(selected);
    }

    /// <summary>Shows the selected head in the selected frame, whether or not the player owns them.</summary>
    private void ShowHeadInFrame()
    {
        m_playerHeadItem.SetIconActive(true);
        if (m_selected[(int)HeadUIType.head_BorderPage]?.m_headFrameConfig is { } frame)
            m_playerHeadItem.SetFrame(frame.HeadFrameID);

        if (m_selected[(int)HeadUIType.Head_IconPage] is { } head)
            m_playerHeadItem.SetHeadImg(head);
    }

    /// <summary>Describes what the player owns, and any title. What he lacks has its price or how to get it instead.</summary>
    private void ShowHowToGet(PlayerHeadItemParam selected)
    {
        var (type, amount) = selected.Price;
        var isTitle = selected.m_titleConfig is not null;
        var isMissing = selected is { IsActive: false, m_isCustom: false };
        var isByItem = selected.UnlockItem.Id != 0;
        m_textHeadDesc.SetActive(isTitle || !isMissing);
        m_textOtherDesc.SetActive(selected.m_headConfig is not null || (isMissing && isByItem != isTitle));
        m_goCost.SetActive(isMissing && type != default);
        UICommonCfg.SetSprite(m_imgCostTYpe, UICommonCfg.GetCurrencyIconName(type));
        m_textCostValue.Text = $"{amount}";
    }
}
