using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Name of an NPC's affinity level, and the progress to the next one.</summary>
public sealed class MenPaiHaoGanBar : UIWindowWidget
{
    /// <summary>Affinity up to which the bar counts when the tables have no row for the level.</summary>
    private const uint c_unknownNeed = 10;

    private Image m_imgHaoGanState;
    private ZorText m_textHaoGanState;
    private Slider m_bar;
    [Child("m_bar/text")] private ZorText m_textProgress;

    public static void ShowName(ZorText text, MenPaiNpcHaoGanConfig level)
    {
        text.Text = level.HaoGanName;
        var top = UICommonCfg.ParseColor(level.TopColor);
        var bottom = UICommonCfg.ParseColor(level.BottomColor);
        DUIUitl.SetGradientColor((RectTransform)text.Transform, splitTextGradient: true, top, bottom, Color.White, Color.White);
    }

    public void ShowHaoGan(uint npcId)
    {
        var met = MenPaiDataMgr.Instance.GetNcpData(npcId);
        var level = MenPaiCfgMgr.Instance.GetHaoGanCfg(npcId, met?.HaoGanDuLv ?? 0) ?? new()
        {
            Icon = "mp_img_smps",
            HaoGanName = G.R(TextDefine.ID_LABEL_MENPAI_STRANGER),
            TopColor = "7A6F60",
            BottomColor = "7A6F60",
            NeedHaoGanDu = c_unknownNeed,
        };

        // The highest level needs nothing more: the bar shows the need of the level before as fulfilled.
        var isTop = level.NeedHaoGanDu == 0;
        var need = isTop ? MenPaiCfgMgr.Instance.GetHaoGanCfg(npcId, level.HaoGanDuLv - 1)?.NeedHaoGanDu ?? c_unknownNeed : level.NeedHaoGanDu;
        var have = isTop ? need : Math.Min(need, met?.HaoGanDu ?? 0);
        UICommonCfg.SetSprite(m_imgHaoGanState, level.Icon);
        ShowName(m_textHaoGanState, level);
        m_bar.Value = have / (float)need;
        m_textProgress.Text = $"{have}/{need}";
    }
}
