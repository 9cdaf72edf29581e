using Engine;
using net;

namespace Q9Game;

/// <summary>A reward that can be touched.</summary>
public class RewardItemEx : RewardItemNew
{
    [Child("goSelect")] private SceneObject? m_goSelect;
    private Action<RewardItemEx>? m_clickAction;

    public void SetCallBack(Action<RewardItemEx>? action) => m_clickAction = action;

    /// <summary>Makes a touch open the tips of an item.</summary>
    public void SetDefalutCB(uint itemId, int yOffset = 0, bool activeCloseBtn = true, uint count = 1, bool isShowNum = true) =>
        m_clickAction = _ => EquipItem.SimpleClickFunc(itemId, yOffset, activeCloseBtn, count, isShowNum);

    /// <inheritdoc cref="SetDefalutCB(uint, int, bool, uint, bool)"/>
    public void SetDefalutCB(CSBootyAwardItem cache) => m_clickAction = _ => EquipItem.ClickItemFunc(null, cache);

    public void ShowHideSelect(bool isShow) => m_goSelect?.SetActive(isShow);

    protected override void BindMemberProperty()
    {
        base.BindMemberProperty();
        Touchable.MakeButton(FindChildComponent<Button>("animeNode")?.SceneObject ?? gameObject).Clicked.Add(() => m_clickAction?.Invoke(this));
    }
}
