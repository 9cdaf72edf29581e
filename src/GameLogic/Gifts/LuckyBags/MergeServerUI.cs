using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Rewards for each day after a merge of two servers. Players who have unlocked the lucky bags get one a day, too.</summary>
public sealed class MergeServerUI() : WelfarePage(ActivityType.ACTIVITY_TYPE_MERGESERVER, TextDefine.ID_LABEL_WELFARE_RULE_CONTENT_MERGE_SERVER)
{
    [Child] private RowList<MergeServerUIItem> m_rows;
    private Button m_btnFudai;

    protected override int[] Events => [IWelfareUI_Event.UpdataMergeServerData];

    protected override void BindMemberProperty() => m_btnFudai.Clicked.Add(MergeServerUIBoxTip.Open);

    protected override void Refresh()
    {
        m_rows.SetItems(Data.MergeServerDays, static (row, day) => row.SetValue(day));
        m_btnFudai.SceneObject.SetActive(!Data.IsFuDaiUnlocked);
        m_banner.Line = G.R(Data.IsFuDaiUnlocked ? TextDefine.ID_LABEL_WELFARE_BAGS_OPEN : TextDefine.ID_LABEL_WELFARE_BAGS_LINE);
    }
}
