using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The icon of an entry of the random skills' library.</summary>
public sealed class SkillItem : UIEventItem<SkillItem>
{
    private Image m_imgQuality, m_imgIcon;
    private ZorText m_textName;

    /// <summary>What the tables lack is hidden.</summary>
    public void RefreshData(int librarySkillId, int level, bool isShowName, bool isShowQuality, bool showTip)
    {
        var config = SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById((uint)librarySkillId, level);
        var face = config is null ? null : RandomSkillFace.Of(config);
        Show(face is not null);
        if (face is null) return;
        UICommonCfg.SetSprite(m_imgIcon, face.Icon);
        m_imgQuality.Enabled = isShowQuality;
        m_textName.SetActive(isShowName);
        m_textName.Text = face.Name ?? config!.Name;
    }

    protected override void OnDestroy() => GameEvent.Get<IBattleUI>().CloseSkillTipUI();
}
