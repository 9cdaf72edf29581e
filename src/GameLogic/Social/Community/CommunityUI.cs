/*
 * Builds one button for each visible community when the window is created, so a list pushed later
 * doesn't change an open window.
 */
using Engine;

namespace Q9Game;

/// <summary>The list of the game's communities on other platforms.</summary>
public sealed class CommunityUI : UIWindow
{
    private readonly List<CommunityBtnItem> m_communityBtnItems = [];
    private Transform m_tfContent;
    private SceneObject m_itemBtnCommunity;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void OnCreate()
    {
        // Made an array so that the number of buttons and the pairs below come from the same
        // entries.
        var entries = CommunityNetMgr.Instance.Communities.Where(static entry => entry.Visible != 0).ToArray();
        AdjustIconNum(m_communityBtnItems, entries.Length, m_tfContent, m_itemBtnCommunity);
        foreach (var (item, entry) in m_communityBtnItems.Zip(entries))
            item.InitItem(entry);
    }
}
