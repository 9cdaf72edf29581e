/*
 * Lists the summed attributes of the activated treasures as name and value, with their fighting
 * power passed along as a formatted text. It is filled once, on creation.
 */
namespace Q9Game;

/// <summary>What the levels of all activated treasures give together.</summary>
public sealed class FaBaoNewPropertyDetailUI : FaBaoListUI
{
    protected override void OnCreate()
    {
        var data = FaBaoNewDataMgr.Instance;
        // Attributes for which there is no display info come back as null, and OfType drops them
        // below.
        var attrs = data.GetActiveFaBaoAttrList().listEffect.Select(static attr => AttrHelper.GetAttrDisplayInfo((int)attr.m_dataType, (byte)attr.m_addType, attr.m_value));
        ShowLines(attrs.OfType<AttrDisplayInfo>().Select(static attr => (attr.attrName, attr.strVal)), TextDefine.ID_FABAO_NONE, G.R(TextDefine.LabelId21180251, data.FaBaoFightVal));
    }
}
