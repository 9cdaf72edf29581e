/*
 * Shows an item by following its first function parameter to a refit, and the refit to its row for
 * star 1. Init fills the whole window and closes it if the item or refit can't be found. The video
 * button is bound separately and reads the stored path at the click, so it plays the path of the
 * latest Init.
 */
using Engine;

namespace Q9Game;

/// <summary>Details of an item that unlocks a refit, with a preview of the machine.</summary>
public sealed class ShenJiItemTipsUI : UIWindow
{
    [Child] private ShenJiFigure m_tfModel;
    [Child] private EquipItem m_goGoodNode;
    private ZorText m_textGoodName, m_textFacts, m_textActiveWay, m_textProperty, m_textSkill, m_textGetWay;
    private Image m_imgRefit, m_imgMiddleBg;
    private Button m_btnVideo;
    private string m_videoPath = "";

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public void Init(GoodsInfo? info)
    {
        var config = ShenJiCfgMgr.Instance;
        if (info?.ConfigData?.GoodsConfig is not { } goods || config.GetRefitCfg((uint)goods.Func.ArrFuncParam[0]) is not { } refit)
        {
            Close();
            return;
        }

        // The preview shows the bonus and skill of the first star, whatever star level the
        // player's own refit has.
        var first = config.GetRefitUpStarCfg(refit.RefitID, 1);
        m_tfModel.ShowRefit(refit, m_imgRefit);
        m_goGoodNode.RefreshData(info);
        m_textGoodName.ShowName(goods.Name, goods.Quality, m_imgMiddleBg);
        m_textFacts.Text = ItemTips.DescribeGoods(info, 1);
        m_textActiveWay.Text = info.ConfigData.Desc;
        m_textGetWay.Text = refit.GetDesc;
        m_textProperty.Text = AttrWords.Join(first?.RefitAttr, "    ");
        m_textSkill.Text = SkillConfigMgr.Instance.GetSkillBaseConfig(first?.SkillID ?? 0) is { } skill ? $"<b>{skill.SkillName}</b>\n{skill.SkillDesc}" : "";
        m_videoPath = goods.VideoPath;
        // An item without a video path gets no button, so the click handler isn't reached with an
        // empty path.
        m_btnVideo.SceneObject.SetActive(m_videoPath.Length > 0);
    }

    protected override void BindMemberProperty() => m_btnVideo.Clicked.Add(() => GameEvent.Get<IShenJiUI>().ShowSkillVideoUI(m_videoPath));
}
