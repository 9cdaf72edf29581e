/*
 * Reads the totals from FaBaoNewDataMgr once, on creation. It listens to no event, so an open
 * window keeps the values it started with.
 */
namespace Q9Game;

/// <summary>Shows the total base attributes of all active treasures, without what their stars add.</summary>
public sealed class FaBaoNewPropertyDetailUI : UIWindow
{
    [Child] private AttrChangeList m_attrs;
    private ZorText m_textEmpty, m_textPower;

    protected override void OnCreate()
    {
        var data = FaBaoNewDataMgr.Instance;
        // Attributes without display information come back as null, and OfType drops them.
        m_attrs.ShowLines([.. data.GetActiveFaBaoAttrList().listEffect.Select(AttrHelper.ToRecord).Select(AttrHelper.GetAttrDisplayInfo)
            .OfType<AttrDisplayInfo>().Select(static attr => (attr.attrName, attr.strVal, (string?)null))]);
        var hasNone = data.GetActiveFaBaoCount() == 0;
        m_textEmpty.Text = hasNone ? G.R(TextDefine.ID_FABAO_NONE) : "";
        m_textPower.Text = hasNone ? "" : G.R(TextDefine.ID_LABEL_FABAO_POWER, data.FaBaoFightVal);
    }
}
