using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A player's head in its frame. Lists reuse it for other players, so each call clears what was shown before.</summary>
public sealed class PlayerHeadItem : UIEffectWidget
{
    private const uint c_defaultHead = 1001;
    private const int c_defaultFrame = 2001;

    /// <summary>Sizes of the widget with a head and with a chat frame, and of the chat frame's picture.</summary>
    private static readonly Vector2 s_headSize = new(90, 90), s_chatSize = new(130, 80), s_bubbleSize = new(208, 136);

    /// <summary>Places of the red dot.</summary>
    private static readonly Vector2 s_redAtHead = new(33, 46), s_redAtFrame = new(33.7f, 60);

    private Image m_imgIcon, m_imgbiankuang;
    private SceneObject m_goLv, m_goRedPoint;
    private ZorText m_textLv, m_textName;
    private Button m_btnClickIcon;
    private RectTransform m_tfEffect;
    private PlayerData? m_baseData;
    private Action? m_clickAction;
    private bool m_isCanClick = true;
    private ImageLoaderCallbackShell? m_photo;
    private UIEffectGo? m_goEffectFrame;

    private static HeadConfigMgr Configs => HeadConfigMgr.Instance;

    /// <summary>Shows the logged-in player. A click opens his profile.</summary>
    public void SetSelfValue(bool showLevel = true)
    {
        if (DataCenterSys.Instance.m_curPlayerData is { } player)
            SetValue(player, showLevel);
    }

    /// <inheritdoc cref="SetSelfValue"/>
    public void SetValue(PlayerData data, bool showLevel)
    {
        SetValue(data.HeadInfo, data.BodyType, showLevel ? data.Level : 0);
        m_baseData = data;
    }

    public void SetValue(OtherPlayerData data, bool showLevel) => SetValue(data.HeadInfo, data.BodyType, showLevel ? data.Level : 0);

    public void SetValue(CSRoleBaseShowData data, bool showLevel) =>
        SetValue(PlayerHeadInfo.Of(data.Head, data.HeadSex, data.HeadFrame, data.HeadURL), (RoleBodyType)data.BodyType, showLevel ? data.Level : 0);

    /// <param name="bodyType">Body type of the default head, which replaces an unknown one.</param>
    /// <param name="level">0 shows none.</param>
    public void SetValue(PlayerHeadInfo data, RoleBodyType bodyType = RoleBodyType.ROLE_BODY_NONE, uint level = 0)
    {
        Clear();
        ShowIcon((Configs.GetHeadCfg(data.HeadID) ?? Configs.GetHeadCfg(ResBinUtil.Make64Key(c_defaultHead, (uint)bodyType)))?.Icon);
        if (data.IsCustom && data.IconUrl.Length > 0)
            LoadPhoto(data.IconUrl);

        SetFrame(data.HeadFrameiD);
        SetLV(level);
    }

    /// <summary>Shows an item of a list: a head in the player's own frame, an empty frame, or a chat frame.</summary>
    public void Preview(PlayerHeadItemParam entry)
    {
        Clear();
        SetIconActive(entry.m_headImgSelectPageType == HeadUIType.Head_IconPage);
        if (entry.m_chatFrameConfig is not null)
            SetChatFrame(entry);
        else
            SetFrame(entry.m_headFrameConfig?.HeadFrameID ?? DataCenterSys.Instance.m_curPlayerData?.HeadInfo.HeadFrameiD ?? 0);

        if (entry.m_headImgSelectPageType == HeadUIType.Head_IconPage)
            SetHeadImg(entry);
    }

    /// <summary>Shows a head or photo and leaves the frame as it is.</summary>
    public void SetHeadImg(PlayerHeadItemParam entry)
    {
        Clear();
        ShowIcon(entry.m_headConfig?.Icon);
        if (entry.m_photoEntry is { } photo)
            LoadPhoto(photo.URL);

        Resize(s_headSize, s_redAtHead);
    }

    /// <summary>Shows the frame, or the default one if the tables lack it.</summary>
    public void SetFrame(int frameId)
    {
        ShowFrameEffect(frameId);
        if ((Configs.GetHeadFrameCfg(frameId) ?? Configs.GetHeadFrameCfg(c_defaultFrame)) is not { } frame)
            return;

        UICommonCfg.SetSprite(m_imgbiankuang, frame.Icon, setNativeSize: true);
        PlaceFrame(Vector2.Zero, new(frame.FrameScale == 0 ? 1 : frame.FrameScale));
        Resize(s_headSize, s_redAtFrame);
    }

    /// <summary>Shows a chat frame with its name in it.</summary>
    public void SetChatFrame(PlayerHeadItemParam entry)
    {
        if (entry.m_chatFrameConfig is not { } frame)
            return;

        ShowFrameEffect(0);
        UICommonCfg.SetSprite(m_imgbiankuang, frame.Icon);
        m_imgbiankuang.Rect.SizeDelta = s_bubbleSize;

        // Frames without a scale of their own are shrunk to the size of the item.
        if (frame.FrameScale == 0)
            PlaceFrame(new(-12, 0), new(0.784875f, 0.606375f, 1));
        else
            PlaceFrame(Vector2.Zero, new(frame.FrameScale));

        Resize(s_chatSize, s_redAtHead);
        SetName($"<color=#{frame.TextColor}>{frame.Name}</color>");
        m_textName.SceneObject.SetActive(true);
    }

    /// <summary>0 hides it.</summary>
    public void SetLV(uint lv)
    {
        m_goLv.SetActive(lv != 0);
        m_textLv.Text = UICommonCfg.GetLevelMark(lv);
    }

    public void SetLvActive(bool isShow) => m_goLv.SetActive(isShow);

    public void SetIconActive(bool isShow) => m_imgIcon.SceneObject.SetActive(isShow);

    public void SetIconAlpha(float alpha) => m_imgIcon.Color = Color.White with { A = alpha };

    public void SetName(string name) => m_textName.Text = name;

    public void SetRedPoint(bool isShow) => m_goRedPoint.SetActive(isShow);

    public void SetIconBtnCanClick(bool canClick) => m_isCanClick = canClick;

    /// <summary>Sets what a tap on the picture does.</summary>
    public void BinkAction(Action action) => m_clickAction = action;

    protected override void BindMemberProperty() => m_btnClickIcon.Clicked.Add(OnClick);

    protected override void OnDestroy() => m_photo?.Dispose();

    private void Clear()
    {
        m_goLv.SetActive(false);
        m_baseData = null;
        m_photo?.Dispose();
        m_photo = null;
    }

    /// <summary>Replaces the head by the photo once it has loaded. If that fails, the head stays.</summary>
    private void LoadPhoto(string url) => m_photo = ImageLoaderMgr.Instance.AddImagePath(url, (sprite, _) =>
    {
        UISpriteHelper.Instance.Cancel(m_imgIcon);
        UISpriteHelper.Instance.SetCircle(m_imgIcon, true);
        m_imgIcon.Sprite = sprite;
        m_imgIcon.Enabled = true;
    });

    /// <summary>Loads the icon. Until it is there the image is hidden, as it may still show another player's head.</summary>
    private void ShowIcon(string? icon)
    {
        UISpriteHelper.Instance.Cancel(m_imgIcon);
        UISpriteHelper.Instance.SetCircle(m_imgIcon, false);
        m_imgIcon.Enabled = false;
        UICommonCfg.SetSprite(m_imgIcon, icon);
    }

    private void ShowFrameEffect(int frameId)
    {
        RecoveryUIEffectGo(m_goEffectFrame);
        m_goEffectFrame = null;
        if (Configs.GetHeadFrameCfg(frameId) is not { EffectID: not 0 } frame)
            return;

        m_goEffectFrame = CreateUIEffectGo(m_tfEffect, (int)frame.EffectID, 1);
        m_goEffectFrame?.AddUIParticleMaskBehaviour();
    }

    private void PlaceFrame(Vector2 position, Vector3 scale)
    {
        m_imgbiankuang.Rect.AnchoredPosition = position;
        m_imgbiankuang.Rect.LocalScale = scale;
    }

    /// <summary>Sets the size of the whole item and the place of its red dot, and hides the name.</summary>
    private void Resize(Vector2 size, Vector2 redPoint)
    {
        m_textName.SceneObject.SetActive(false);
        ((RectTransform)transform).SizeDelta = size;
        ((RectTransform)m_goRedPoint.Transform).AnchoredPosition = redPoint;
    }

    private void OnClick()
    {
        if (!m_isCanClick)
            return;

        if (m_clickAction is not null)
            m_clickAction();
        else if (m_baseData is not null)
            UISys.Mgr.ShowWindowAsync<PersonSettingUI>();
    }
}
