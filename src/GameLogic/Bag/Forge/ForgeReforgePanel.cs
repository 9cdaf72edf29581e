/*
 * Compares the piece's attributes now with those after the next reforge, and sends the requests to
 * reforge or reroll it. ShowPiece of the base sets Piece and runs Refresh, which fills the
 * attribute lines and both cost rows. Next and the two prices are worked out from Piece at each
 * read, so a click is judged by the piece's state at that moment. The click handlers only send
 * requests and leave the piece and the display as they are.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Forge tab to reforge a piece to its next prefix or quality, or to reroll its extra attributes.</summary>
public sealed class ForgeReforgePanel : ForgePanel
{
    /// <summary>The highest prefix of each quality.</summary>
    private const int c_lastPrefix = 4;

    [Child] private AttrChangeList m_rectReforge;
    [Child] private CostRow m_goReforgeCost, m_goXiLianCost;
    private ZorText m_textReforgeInfo;
    private Button m_btnReforge, m_btnXiLian;

    public override TextDefine Title => TextDefine.ID_LABEL_EQUIP_REFORGE;

    /// <summary>
    /// After the last prefix comes prefix 1 of the next quality: quality 2 with prefix 3 leads to
    /// quality 2, prefix 4, and from there to quality 3, prefix 1. Null means that the table has no
    /// further step, which the panel treats as the maximum.
    /// </summary>
    private EquipPrefixParamConfig? Next => Piece.EquipPrefix >= c_lastPrefix
        ? ItemConfigMgr.Instance.GetEquipPrefixParamCfg((uint)Piece.EquipQuality + 1, 1)
        : ItemConfigMgr.Instance.GetEquipPrefixParamCfg((uint)Piece.EquipQuality, (uint)Piece.EquipPrefix + 1);

    private Cost ReforgePrice => Piece.GetEquipReforgeConfig is { } step ? Cost.Money(step.MoneyType, step.MoneyNum) : default;

    /// <summary>Nothing while the last reroll still waits for a choice, which is then shown again.</summary>
    private Cost XiLianPrice => Piece is { IsRerollOpen: false, GetEquipReforgeConfig: { } step }
        ? Cost.Money(step.XiLianMoneyType, step.XiLianMoneyNum)
        : default;

    protected override void BindMemberProperty()
    {
        m_btnReforge.AddSingleClick(OnClickReforgeBtn);
        m_btnXiLian.AddSingleClick(OnClickXiLianBtn);
    }

    protected override void Refresh()
    {
        var (now, next) = (Piece.GetEquipPrefixParamConfig, Next);
        var factor = 1 + (now?.LevelParam ?? 0);
        // Without a next step this falls back to the present config, so both factors are equal and
        // CreateLine leaves out the next value.
        var nextFactor = 1 + ((next ?? now)?.LevelParam ?? 0);
        var extras = EquipAttrLines.CreateExtraLines(null, Piece.ExtraAttrData)
            .Select(static extra => extra with { m_proName = NameExtra(extra.m_proName) });
        var lines = BaseAttrs.Select(static attr => EquipAttrLines.CreateLine(attr.DataType, attr.Value)).Concat(extras);
        // Both columns scale the same unscaled value: 100 with level parameters 0.25 and 0.5 shows
        // 125 and then 150.
        m_rectReforge.ShowLines([.. lines.Select(line => CreateLine(line with { m_val = line.m_val * factor }, line.m_val * nextFactor))]);
        m_textReforgeInfo.Text = G.R(Piece.ReforgeReturnQiHun >= 1 ? TextDefine.ID_LABEL_EQUIP_HAS_REFOREGE : TextDefine.ID_LABEL_EQUIP_NOT_REFORGE);
        m_goReforgeCost.ShowCosts(next is null ? [] : [ReforgePrice]);
        m_goXiLianCost.ShowCosts(XiLianPrice);
    }

    private static string NameExtra(string attr) => $"<color=#{EquipAttrLines.ExtraColour}>{attr}</color>";

    private void OnClickReforgeBtn()
    {
        // Tested before the price, because at the maximum no price is shown that the player could
        // be short of.
        if (Next is null)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_EQUIP_REFORE_MAX);
        else if (!ReforgePrice.IsMet)
            RefuseReforge();
        else
            EquipNetMgr.Instance.EquipReforgeReq(Piece.ItemGID);
    }

    private static void RefuseReforge()
    {
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundClick);
        UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_EQUIP_QIHUN_NOT_ENOUGH_REFORGE);
    }

    private void OnClickXiLianBtn()
    {
        if (Piece.EquipQuality < (int)ColorQuality.COLOR_LV)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_EQUIP_QUALITY_NOT_ENOUGH_XILIAN);
        else if (XiLianPrice.Check())
            EquipNetMgr.Instance.EquipXiLianReq(Piece.ItemGID);
    }
}
