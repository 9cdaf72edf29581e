using Engine;

namespace Q9Game;

/// <summary>HUD of the immortal path: the stage, the time until its shop, and the ore.</summary>
public sealed partial class BattleMainUI
{
    /// <summary>Number of last seconds that are shown in red.</summary>
    private const int c_xianDaoHurry = 5;

    private const string c_hurryColor = "#FF0000", c_calmColor = "#F5ECE0";

    private ZorText m_textXianDaoWaveTips;
    [Child("m_rectGold/m_imgCurrencyIcon")] private Image m_imgOre;
    private int m_xianDaoLeftTime;

    private void StartXianDao()
    {
        UICommonCfg.SetSprite(m_imgOre, XianDaoConfigMgr.Instance.OreIcon);
        m_textGold.Text = $"{XDXDDataMgr.Instance.MineKuangShiNum}";
        m_textXianDaoWaveTips.Text = G.R(TextDefine.ID_LABEL_XDXD_STAGE_TIPS, XDXDDataMgr.Instance.CurXianDaoStageId);
    }

    private void OnXianDaoWave(int wave)
    {
        var data = XDXDDataMgr.Instance;
        var old = data.CurShop;
        data.Wave = wave;
        if (data.CurShop == old)
            return;

        m_xianDaoLeftTime = data.CalculateLeftTime();
        StartXianDao();
    }

    /// <summary>Takes a second off the time until the shop, and shows it.</summary>
    private void RefreshCountTime()
    {
        m_goTime.SetActive(m_xianDaoLeftTime > 0);
        if (m_xianDaoLeftTime == 0)
            return;

        m_xianDaoLeftTime--;
        var color = m_xianDaoLeftTime <= c_xianDaoHurry ? c_hurryColor : c_calmColor;
        m_textTime.Text = $"<color={color}>{TimeUtil.GetFormatTimeAuto(m_xianDaoLeftTime, c_colon)}</color>";
    }
}
