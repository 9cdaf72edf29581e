/*
 * Takes the icon and the text colour for a ping from the row that PingCfgMgr finds.
 */
using Engine;

namespace Q9Game;

/// <summary>Shows the ping in milliseconds with an icon.</summary>
public sealed class PingNodeUI : UIWindowWidget
{
    private Image m_imgIcon;
    private ZorText m_textPing;

    public void SetValue(int ping, bool isWifi)
    {
        // Null means an empty table; the previous icon and text then stay.
        if (PingCfgMgr.Instance.GetConfig(ping) is not { } row)
            return;

        UICommonCfg.SetSprite(m_imgIcon, isWifi ? row.wifiIcon : row.noWifiIcon);
        m_textPing.Text = $"<color=#{row.Color}>{ping}ms</color>";
    }
}
