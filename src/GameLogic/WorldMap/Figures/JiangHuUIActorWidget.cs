/*
 * Draws one walker of the map, or a statue that has none. ShowPlayer or ShowPet binds the figure
 * to its walker and picks the model; from then on the map page calls SyncWithWalker and
 * SetSeeThrough each frame, and both skip work that would change nothing. The hero's look comes
 * from the local player data, that of others from the record the server sent. A transformation
 * replaces either look.
 */
using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Figure of a player or a pet on the world map.</summary>
public sealed class JiangHuUIActorWidget : JiangHuUIFigure
{
    private const uint c_transformEffect = 1203, c_firstHorseStage = 1;
    private const float c_transformScale = 45;

    [Child] private PlayerTitleItem m_tfChengHao;
    /// <summary>
    /// Serves twice: as the silhouette of a see-through player, and by its rectangle as the area
    /// for taps, for which it needn't be enabled.
    /// </summary>
    private Image m_imgActor;
    private Transform m_tfEmoji;
    private EmojisDisplayItem? m_emoji;
    private bool m_isSeeThrough;

    /// <summary>
    /// Null for a statue, which makes SyncWithWalker leave its position and pose alone.
    /// </summary>
    public JiangHuWalker? Walker { get; private set; }

    protected override bool PlaysShowPose => true;

    private static JiangHuConfigMgr Configs => JiangHuConfigMgr.Instance;

    public void ShowPet(JianghuActorPet pet)
    {
        Walker = pet;
        ShowModel(pet.GetModelId());
        SyncWithWalker();
    }

    public void ShowPlayer(JiangHuActor actor)
    {
        var data = actor.GetActorData();
        Walker = actor;
        gameObject.Name = actor.IsHost ? "Hero" : "Player"; // tours find it by this name
        // An active transformation comes first, even for the hero, so clothes, weapon and mount
        // aren't looked at then. Without a row for the type, the normal look is drawn, which is
        // also how a transformation is undone.
        if (BianShenConfigMgr.Instance.GetBianShenBaseConfig(data.Settings.BianShenType) is { } form)
            ShowModel(form.ModelID);
        else if (actor.IsHost)
            ShowHost(data);
        else
            ShowOther(data);

        SetName(G.R(TextDefine.ID_LABEL_JIANGHU_NAME_AND_SERVER, data.RoleName, data.WorldID));
        m_tfChengHao.transform.AnchoredPosition = new(0, Configs.GetFloatParam(JiangHuFuncID.ACTORTITLEOFFSETY));
        m_tfChengHao.SetTitleFrame(HeadConfigMgr.Instance.GetTitleFrameCfg(data.Record.RoleData.TitleID));
        // Places the figure at once, so that a new one doesn't wait for the next pass of the page.
        SyncWithWalker();
    }

    /// <summary>Shows a player as a statue, which never moves.</summary>
    public void ShowStatue(CSRoleBaseShowData role)
    {
        m_model.UpdatePlayerModel(role);
        SetName(G.R(TextDefine.ID_LABEL_JIANGHU_NAME_AND_SERVER, role.RoleName, role.WorldID));
    }

    /// <summary>Plays the effect that a transformation has in battle. It lies on the ground there, and is turned upright for the map.</summary>
    public void ShowTransformation()
    {
        if (ShowEffect(c_transformEffect) is not { } effect)
            return;

        effect.localScale = new(c_transformScale);
        effect.eulerAngles = new(-90, 0, 0);
    }

    /// <summary>
    /// The display is created with the first emoji and reused for later ones.
    /// </summary>
    public void ShowEmoji(int emojisId) => (m_emoji ??= CreateWidgetByType<EmojisDisplayItem>(m_tfEmoji, visible: false))
        .HandEmojis(emojisId, Configs.GetFloatParam(JiangHuFuncID.EMOJISSHOWTIME), static () => { });

    /// <summary>Copies position, direction and animation from the player or pet that the figure shows.</summary>
    public void SyncWithWalker()
    {
        if (Walker is null)
            return;

        var place = Walker.GetRelativeLocalUIPos();
        // Moving also recalculates the drawing order from Y, so a figure that stands still skips
        // both.
        if (place != Place)
            UpdateActorPos(place.X, place.Y);

        Turn(Walker.FacesLeft);
        SetMoving(Walker.IsMoving);
    }

    /// <summary>Makes a figure that stands in front of the hero see-through: a player becomes a translucent silhouette, a pet is hidden.</summary>
    public void SetSeeThrough(bool isSeeThrough)
    {
        // The page calls this every frame; the body and the plates are touched just when the state
        // flips.
        if (isSeeThrough == m_isSeeThrough)
            return;

        m_isSeeThrough = isSeeThrough;
        SetBodyShown(!isSeeThrough);
        m_imgActor.Enabled = isSeeThrough && Walker is JiangHuActor;
        m_plates.SceneObject.GetOrAdd<CanvasGroup>().Alpha = isSeeThrough ? Configs.GetFloatParam(JiangHuFuncID.ACTORTRANSPARENTVALUE) : 1;
    }

    public bool CheckInRect(Vector2 pixel) =>
        PixelRay.Through(pixel, UISys.Mgr.Camera).Hits(m_imgActor.Rect, out var point) && m_imgActor.Rect.Rect.Contains(point);

    private void ShowHost(JiangHuPlayerData data)
    {
        // Until the player data is loaded, the model stays as it is, while ShowPlayer still sets
        // name and title.
        if (DataCenterSys.Instance.m_curPlayerData is not { FashionData: var fashions, EquipData: var equips } player)
            return;

        var cloth = equips.GetEquippedItemId(EquipPosDefine.EquipCloth);
        var weapon = equips.GetEquippedItemId(EquipPosDefine.EquipWeapon);
        var horse = data.Settings.IsShowHorse == 0 ? 0 : HorseSys.Instance.RiddenFashionId;
        m_model.UpdatePlayerModel(player.BodyType, fashions.GetShownCloth(cloth), fashions.GetShownWeapon(weapon), horse, 0, player.WingFashionID, []);
    }

    private void ShowOther(JiangHuPlayerData data)
    {
        var role = data.Record.RoleData;
        // A rider whose record has mount 0 gets the mount of the first stage, or none if that row
        // is missing. IsRide is false until the detailed reply has come, so a player is first
        // drawn on foot.
        var ownHorse = role.HorseID != 0 ? role.HorseID : HorseCfgMgr.Instance.GetHorseStageCfg(c_firstHorseStage)?.HorseFashionID ?? 0;
        var horse = data.IsRide && data.Settings.IsShowHorse != 0 ? ownHorse : 0;
        m_model.UpdatePlayerModel((RoleBodyType)role.BodyType, (uint)role.ClothID, (uint)role.WeaponID, horse, 0, data.WingId, []);
    }
}
