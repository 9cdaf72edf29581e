using Engine;

namespace Q9Game;

/// <summary>Icon of another player's move. A click opens its details.</summary>
public sealed class ZhaoShiItem : UIEventItem<ZhaoShiItem>
{
    private Image m_imgZhaoShiIcon;
    private ZorText m_textLv;

    public void Init(WuXueInfo info)
    {
        UICommonCfg.SetSprite(m_imgZhaoShiIcon, info.WuXueBaseConfigData.WuXueIcon);
        m_textLv.Text = G.R(TextDefine.ID_LABEL_COMM_LV_EN, info.WuXueLevel);
        BindClickEvent(_ => GameEvent.Get<IWuXueUI>().ShowWuXueDetailUI(info.WuXueID, info));
    }
}
