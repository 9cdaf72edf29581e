/*
 * Describes an item from two sources: its own config gives the name, level, video and description,
 * while the retainer's config gives the card, attributes and skills. Init joins them through a
 * temporary MenKeInfo, and the item's part is still shown when the retainer has no config. The
 * video path is kept in a field because the button's handler is bound separately and reads it at
 * the click.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Describes a name card and the retainer whom it recruits.</summary>
public sealed class MenKeItemTipsUI : UIWindow
{
    [Child] private RewardItemNew m_itemGood;
    [Child] private MenKeItem m_itemMenKe;
    [Child] private AttrChangeList m_attrs;
    private ZorText m_textGoodName, m_textGoodFacts, m_textActiveWay, m_textSkillDesc;
    private Image m_imgMiddleBg;
    private Button m_btnVideo;
    private string m_videoPath = "";

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public void Init(int menKeId, GoodsInfo info)
    {
        if (info.ConfigData is not { } item)
            return;

        m_itemGood.InitItem(item.ItemID, 1);
        m_itemGood.ActiveNum(true);
        m_textGoodName.Text = UICommonCfg.GetColorDesc(item.ItemName, item.Quality);
        m_videoPath = item.GoodsConfig?.VideoPath ?? "";
        // With the button hidden for an empty path, a click can only come when there is a video to
        // show.
        m_btnVideo.SceneObject.SetActive(m_videoPath.Length > 0);

        // Shown as newly recruited, even if the player has him with more stars.
        var fresh = MenKeConfigMgr.Instance.GetMenKeBaseConfig(menKeId) is { } cfg ? new MenKeInfo(cfg) : null;
        // The retainer's quality takes precedence for the quality text and the background; the
        // item's own still colours its name.
        var quality = fresh?.Config.Quality ?? item.Quality;
        var kind = $"{G.R(TextDefine.ID_LABEL_MENKE_NAME_CARD)} · {G.R(TextDefine.ID_LABEL_EQUIP_LEVEL, item.WearMinLv)}";
        m_textGoodFacts.Text = $"{kind}\n{G.R(TextDefine.ID_LABEL_MENKE_CARD_QUALITY)}{UICommonCfg.GetEquipQualityName(quality)}";
        UICommonCfg.SetSprite(m_imgMiddleBg, UICommonCfg.GetEquipPropertyTipsTopBgImageRes(quality));
        m_itemMenKe.Init(fresh);
        m_attrs.ShowAttrs(fresh?.Star?.Attr, hasPlus: true);
        m_textSkillDesc.Text = fresh?.SkillLines ?? "";
        // A null TipsDesc is interpolated as nothing, which leaves the item's description and a
        // line break.
        m_textActiveWay.Text = $"{item.Desc}\n{fresh?.Config.TipsDesc}";
    }

    protected override void BindMemberProperty()
    {
        m_itemMenKe.ScaleModel(MEN_KE_FUNC_PARAM_DEF.EN_MEN_KE_ITEMTIPSUI_MODEL_SCALE);
        m_btnVideo.Clicked.Add(() => GameEvent.Get<IMenKe>().ShowSkillVideoUI(m_videoPath));
    }
}
