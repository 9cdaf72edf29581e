using Engine;
using net;

namespace Q9Game;

/// <summary>Button of a community. The channel's SDK opens its link.</summary>
public sealed class CommunityBtnItem : UIEventItem<CommunityBtnItem>
{
    /// <summary>Commands of the SDK by <see cref="CSCommunityConfig.ID"/>, which counts from 1.</summary>
    private static readonly string[] s_jumpTypes = ["", "FBJump", "DCJump"];

    private Image m_imgCommunityIcon;
    private ZorText m_textCommunityName;

    public void InitItem(CSCommunityConfig entry)
    {
        UICommonCfg.SetSprite(m_imgCommunityIcon, entry.LogoIcon);
        m_textCommunityName.Text = entry.Name;
        BindClickEvent(_ => DealMessageUtil.Instance.DealMessageFuc(s_jumpTypes.ElementAtOrDefault(entry.ID) ?? "", entry.URL));
    }
}
