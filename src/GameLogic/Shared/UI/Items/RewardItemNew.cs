/*
 * Converts a reward from an item id, an award message or a config into BootyBaseShowData and draws
 * it on one slot of the UI. The InitItem overloads all end in the one that takes BootyBaseShowData
 * and an effect flag, which stores ShowData and then sets picture, name and number. The quality
 * glow and ActiveNum read ShowData later, so they follow the reward of the last InitItem. InitItem
 * also removes the claimed mark and by default hides the frame effect, so callers set these states
 * after it. ShowPicture and ShowNum can also be used alone, as RewardItemEquip does, and then
 * leave ShowData as it was.
 */
using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

public enum RewardItemScaleType
{
    Small = 0,
    Medium = 1,
    Large = 2,
    Other = 3,
}

/// <summary>Shows a reward: its frame, icon and number, and in some templates its name.</summary>
public class RewardItemNew : UIWindowWidget
{
    [Child("animeNode")] private PopIn m_animator;
    [Child("animeNode/m_imgQuality")] private Image m_imgQuality;
    [Child("animeNode/m_imgIcon")] private Image m_imgIcon;
    [Child("animeNode/m_imgNumBg")] private Image m_imgNumBg;
    [Child("animeNode/m_textNum")] private ZorText m_textNum;
    [Child("animeNode/m_textName")] private ZorText? m_textName;
    [Child("animeNode/m_goCardType")] private Image m_imgCardType;
    [Child("animeNode/m_goCardType/m_imgCard")] private Image m_imgCard;
    [Child("animeNode/m_tfEffectRoot")] private Transform m_tfEffectRoot;
    /// <summary>
    /// Colour of the shade as the template has it, read once on binding. SetShowHadGetState starts
    /// from it each time, so opacities don't build up over repeated calls.
    /// </summary>
    private Color m_claimedColor;
    private UIEffectWidget? m_effectWidget;
    private UIEffectGo? m_goEffect, m_qualityEffect;
    /// <summary>
    /// Id of the glow that is shown now, 0 for none. ShowQualityEffect compares it with the wanted
    /// id to avoid restarting the same glow.
    /// </summary>
    private uint m_qualityEffectId;

    /// <summary>Free for use by the owner.</summary>
    public int Index = -1;

    /// <summary>The shown reward.</summary>
    public BootyBaseShowData? ShowData { get; private set; }

    public ColorQuality GetQuality() => ShowData?.Quality ?? ColorQuality.COLOR_NONE;

    /// <summary>Shows a reward. The number 1 isn't shown.</summary>
    /// <param name="isShowEffect">Whether the frame effect stays, if there is one.</param>
    /// <param name="isForceShow">Shows the number even if it is 1.</param>
    public void InitItem(BootyBaseShowData? showData, bool isShowEffect = false, bool isShowNum = true, bool isForceShow = false)
    {
        // Null doesn't clear the slot: the reward shown before stays, along with its ShowData.
        if (showData is null)
            return;

        ShowData = showData;
        ShowPicture(showData.Icon, showData.QualityIconName);
        m_textName?.Text = UICommonCfg.GetColorDesc(showData.ItemName, (int)showData.Quality);
        // isForceShow wins over isShowNum. Without force, Num 5 gives "5", while 1 and 0 give an
        // empty text and a hidden number.
        var hasNum = isForceShow || (isShowNum && showData.Num > 1);
        ShowNum(hasNum ? $"{showData.Num}" : "", hasNum);
        // Slots are reused, so the claimed mark of the previous reward has to go. Its icon is a
        // child of the shade and disappears with it.
        m_imgCardType.SceneObject.SetActive(false);
        // True only leaves the effect root as it is; creating and showing an effect takes
        // CreateEffect.
        if (!isShowEffect)
            ShowHeadFrameEffect(false);
    }

    public void InitItem(uint itemId, int num, BootyItemType bootyType = BootyItemType.BOOTY_ITEM_TYPE_GOODS) =>
        InitItem(BootyHelper.GetBaseShowData(itemId, num, bootyType));

    public void InitItem(CSBootyAwardItem? data, bool isShowEffect = false) => InitItem(data is null ? null : BootyHelper.GetBaseShowData(data), isShowEffect);

    public void InitItem(BootyConfig? cfg, bool isForceShow = false) =>
        InitItem(cfg is null ? null : BootyHelper.GetBaseShowData(cfg), isForceShow: isForceShow);

    /// <param name="numPrefix">Text before the number, if that is shown.</param>
    public void InitItem(BootyBaseShowData? showData, string numPrefix, bool isShowEffect = false, bool isShowNum = true)
    {
        InitItem(showData, isShowEffect, isShowNum);
        // An empty text means that the number is hidden, so the prefix doesn't appear alone: with
        // "x", Num 5 becomes "x5" and Num 1 stays empty.
        if (m_textNum.Text.Length > 0)
            m_textNum.Text = numPrefix + m_textNum.Text;
    }

    public void InitItem(CSBootyAwardItem? data, string numPrefix, bool isShowEffect = false) =>
        InitItem(data is null ? null : BootyHelper.GetBaseShowData(data), numPrefix, isShowEffect);

    /// <summary>Shows a reward in the frame of JiangHu treasures, with its number even if that is 1.</summary>
    public void InitJiangHuMiBaoItem(BootyBaseShowData? showData, string numPrefix = "", bool isShowEffect = false, bool isShowNum = true)
    {
        if (showData is null)
            return;

        // Must run first, because it sets the usual frame and hides the number 1; the next two
        // calls replace both. With the prefix "x", Num 1 then reads "x1".
        InitItem(showData, isShowEffect);
        ShowNum($"{numPrefix}{showData.Num}", isShowNum);
        ShowPicture(showData.Icon, UICommonCfg.GetJiangHuMiBaoFrame((int)showData.Quality));
    }

    public void ShowPicture(string icon, string frame)
    {
        UICommonCfg.SetSprite(m_imgIcon, icon);
        UICommonCfg.SetSprite(m_imgQuality, frame);
    }

    public void ShowNum(string num, bool isActive)
    {
        // The text is set before the state, because SetTextNumState checks its length to decide on
        // the background.
        m_textNum.Text = num;
        SetTextNumState(isActive);
    }

    /// <summary>Shows or hides the number, even if it is 1.</summary>
    public void ActiveNum(bool isActive) => ShowNum(ShowData is null ? m_textNum.Text : $"{ShowData.Num}", isActive);

    /// <summary>
    /// Keeps the text as it is. After InitItem has hidden a number the text is empty, so true
    /// reveals nothing here; ActiveNum writes the number again from ShowData, without a prefix.
    /// </summary>
    public void SetTextNumState(bool isActive)
    {
        m_textNum.SetActive(isActive);
        m_imgNumBg.SceneObject.SetActive(isActive && m_textNum.Text.Length > 0);
    }

    public void ActiveName(bool isActive) => m_textName?.SetActive(isActive);

    public void ShowQuality(bool isShow) => m_imgQuality.SceneObject.SetActive(isShow);

    /// <summary>Whether the reward pops up when it appears.</summary>
    public void EnableDefaultAni(bool isEnabled) => m_animator.Enabled = isEnabled;

    public void EnableIcon(bool isEnabled) => m_imgIcon.SceneObject.SetActive(isEnabled);

    /// <summary>
    /// scaleSize counts only for Other; the named sizes ignore it.
    /// </summary>
    public void SetItemScale(RewardItemScaleType type, float scaleSize = 1) => transform.LocalScale = new Vector3(type switch
    {
        RewardItemScaleType.Small => 0.9f,
        RewardItemScaleType.Medium => 1,
        RewardItemScaleType.Large => 1.14f,
        _ => scaleSize,
    });

    public void SetIconGray(bool gray, bool withFrame = true)
    {
        UISpriteHelper.Instance.SetGray(m_imgIcon, gray);
        // With withFrame false the frame is set back to colour, even if an earlier call made it
        // grey.
        UISpriteHelper.Instance.SetGray(m_imgQuality, gray && withFrame);
    }

    /// <summary>Marks the reward as claimed.</summary>
    /// <param name="alphaColor">Opacity of the shade over the reward.</param>
    public void SetShowHadGetState(bool isGet, float alphaColor = 1)
    {
        m_imgCardType.SceneObject.SetActive(isGet);
        // Only the opacity changes with the state; isGet false restores 1, whatever alphaColor is.
        m_imgCardType.Color = m_claimedColor with { A = isGet ? alphaColor : 1 };
        if (!isGet)
            return;

        UICommonCfg.SetSprite(m_imgCardType, UICommonCfg.GetItemBlackMask(), setNativeSize: true);
        UICommonCfg.SetSprite(m_imgCard, UICommonCfg.HasGetIcon(), setNativeSize: true);
    }

    /// <summary>Shows a frame effect, which is created by the first call.</summary>
    public void CreateEffect(int effectId)
    {
        // Later calls show the existing effect again and don't use their effectId.
        if (m_effectWidget is null)
        {
            m_effectWidget = CreateWidget<UIEffectWidget>(m_tfEffectRoot.SceneObject);
            m_goEffect = m_effectWidget.CreateUIEffectGo(m_tfEffectRoot, effectId, sortOrder: 1);
            m_goEffect?.AddUIParticleMaskBehaviour();
        }

        ShowHeadFrameEffect(true);
    }

    /// <summary>Shows a glow in the colour of the quality, from purple up.</summary>
    public void ShowQualityEffect(bool isShow)
    {
        // The id comes from the quality of ShowData, so call this again after InitItem has changed
        // the reward. Going from COLOR_ZI to COLOR_CHEN changes 58 to 56, which replaces the glow;
        // hiding it, or a quality not listed, gives 0 and only removes it.
        var effectId = !isShow ? 0u : GetQuality() switch
        {
            ColorQuality.COLOR_ZI => 58,
            ColorQuality.COLOR_CHEN => 56,
            ColorQuality.COLOR_HONG => 57,
            ColorQuality.COLOR_GOLD => 59,
            _ => 0,
        };
        if (effectId == m_qualityEffectId)
            return;

        DestroyUIEffect(m_qualityEffect);
        m_qualityEffectId = effectId;
        m_qualityEffect = effectId == 0 ? null : CreateUIEffect(effectId, m_imgIcon.Transform);
    }

    public void ShowHeadFrameEffect(bool isShow)
    {
        // Switches the root of the effect and not the effect itself, so a hidden effect can be
        // shown again without being created anew.
        m_tfEffectRoot.SceneObject.SetActive(isShow);
        if (isShow)
            m_effectWidget?.ResetSortingLayer();
    }

    public void SetEffectScale(float scale) => m_tfEffectRoot.LocalScale = new Vector3(scale);

    public void DestroyEffect() => m_effectWidget?.RecoveryUIEffectGo(m_goEffect);

    /// <summary>
    /// Overrides must call this, as RewardItemEx does, or the colour for the claimed shade is never
    /// read.
    /// </summary>
    protected override void BindMemberProperty() => m_claimedColor = m_imgCardType.Color;
}
