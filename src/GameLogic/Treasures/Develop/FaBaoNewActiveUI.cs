/*
 * Presents one treasure with the attributes and effects it has at its initial level and star. Init
 * fills the window, and a touch on the mask closes it. Closing triggers ShowNextActivated, so
 * several activations are shown one after the other.
 */
using Engine;

namespace Q9Game;

/// <summary>Shows a newly activated treasure, and the next one when it closes.</summary>
public sealed class FaBaoNewActiveUI : UIWindow
{
    private const uint c_raysEffect = 90;

    [Child] private FaBaoPicture m_picture;
    [Child] private AttrChangeList m_attrs;
    private RectTransform m_tfRays;
    private ZorText m_textActiveName, m_textEffects;
    private Button m_btnMask;

    public override bool IsSpecialAlphaUI() => true;

    public override bool NeedBlur() => true;

    public void Init(uint faBaoId)
    {
        var configs = FaBaoNewConfigMgr.Instance;
        if (configs.GetFaBaoBaseConfig(faBaoId) is not { } cfg)
            return;

        m_picture.Init(cfg);
        m_textActiveName.Text = cfg.FaBaoName;
        m_attrs.ShowAttrs(configs.GetFaBaoUpgradeConfig(faBaoId, configs.InitLevel)?.FaBaoAttr, hasPlus: true);
        // The effects come with their own line break, so a treasure without an effect text at the
        // initial star starts directly with its star bonus.
        var skill = configs.GetEffectDesc(faBaoId, configs.InitStar) is null ? "" : $"{FaBaoTexts.FormatEffects(faBaoId)}\n";
        m_textEffects.Text = skill + FaBaoTexts.FormatStarBonus(configs.GetFaBaoStarUpConfig(faBaoId, configs.InitStar));
    }

    protected override void BindMemberProperty()
    {
        CreateUIEffect(c_raysEffect, m_tfRays);
        m_btnMask.Clicked.Add(Close);
        HoldRewards(FaBaoNewDataMgr.Instance.ShowNextActivated); // runs when the window closes
    }
}
