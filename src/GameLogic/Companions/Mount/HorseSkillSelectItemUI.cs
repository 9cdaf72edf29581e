/*
 * Builds one row per skill book when the window is created. A row's button asks the server to
 * learn that book's skill and closes the window without waiting for the answer. The list isn't
 * rebuilt while the window is open.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>List of the skill books in the bag that the mount can learn.</summary>
public sealed class HorseSkillSelectItemUI : UIWindow
{
    private readonly List<CompanionRow> m_rows = [];
    private Transform m_tfRows;
    private SceneObject m_nilTips;

    protected override void OnCreate()
    {
        var books = HorseSys.GetSkillBooks();
        var cfg = HorseCfgMgr.Instance;
        m_nilTips.SetActive(books.Count == 0);
        // Must come before the loop: Zip stops at the shorter list, so missing rows would hide
        // books.
        AdjustIconNum(m_rows, books.Count, m_tfRows);
        foreach (var (row, book) in m_rows.Zip(books))
        {
            var skill = cfg.GetHorseSkillConfig(cfg.GetSkillIDByBook(book.ItemID))!;
            row.InitItem(book.ItemID, AttrWords.Join(skill.AttrList, "   ")).SetCost(Cost.Money(skill.ConsumeMoneyType, skill.ConsumeMoneyNum));
            row.SetMain(TextDefine.ID_BTN_WEAR, () => LearnSkill(skill));
        }
    }

    private void LearnSkill(HorseSkillConfig skill)
    {
        HorseNetMsgMgr.Instance.HorseSkillActiveReq(skill.SkillID);
        Close();
    }
}
