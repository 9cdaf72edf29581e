using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Shows the model of a player with all equipment in a window. It can show monsters and pets, too.</summary>
public sealed class UIActorWidget : UIModelWidget
{
    /// <summary>UI units for one unit of the model.</summary>
    private const float c_scale = 150;

    private Action<ModelType>? modelCreateCallBack, modelModelShowCallBack;

    public UIActorModel UIActor { get; private set; } = null!;

    public Transform GoModelTrans => UIActor.LogicTrans!;

    private static PlayerData? Player => DataCenterSys.Instance.m_curPlayerData;

    private static List<uint> OwnTreasures => FaBaoNewDataMgr.Instance.GetFaBaoBattleDataByColor();

    /// <summary>Shows the logged-in player. For arguments that are 0, the model has what he wears.</summary>
    public void UpdateMainPlayerModel(
        uint weaponID = 0, uint clothID = 0, uint horseID = 0, uint equipSuitStarLv = 0, uint wingID = 0, IEnumerable<uint>? faBaoList = null,
        bool showModelSceneEffect = false)
    {
        if (horseID == 0)
            horseID = HorseSys.Instance.RiddenFashionId;

        UpdateMainPlayerModel(forbidden: false, weaponID, clothID, horseID, equipSuitStarLv, wingID, faBaoList ?? OwnTreasures, showModelSceneEffect);
    }

    /// <summary>Shows the logged-in player without mount and magic treasures, unless they are given.</summary>
    /// <param name="forbidden">True leaves out the magic treasures.</param>
    public void UpdateMainPlayerModel(
        bool forbidden, uint weaponID = 0, uint clothID = 0, uint horseID = 0, uint equipSuitStarLv = 0, uint wingID = 0, IEnumerable<uint>? faBaoList = null,
        bool showModelSceneEffect = false)
    {
        if (Player is not { } player)
            return;

        ShowPlayer(
            player.BodyType, player.EquipData, player.FashionData, weaponID, clothID, horseID, equipSuitStarLv, wingID == 0 ? player.WingFashionID : wingID,
            forbidden ? null : faBaoList, showModelSceneEffect);
    }

    /// <summary>Shows another player. For arguments that are 0, the model has what he wears, except for the mount.</summary>
    public void UpdateMainPlayerModel(
        OtherPlayerData? playerData, uint weaponID = 0, uint clothID = 0, uint horseID = 0, uint equipSuitStarLv = 0, uint wingID = 0,
        IEnumerable<uint>? faBaoList = null, bool showModelSceneEffect = false)
    {
        if (playerData is null)
            return;

        ShowPlayer(
            playerData.BodyType, playerData.EquipData, playerData.FashionData, weaponID, clothID, horseID, equipSuitStarLv,
            wingID == 0 ? playerData.WingFashionID : wingID, faBaoList ?? (playerData.roleid == Player?.roleid ? OwnTreasures : null), showModelSceneEffect);
    }

    public void UpdatePlayerModel(
        RoleBodyType bodyType, uint clothId, uint weaponId, uint horseID, uint equipSuitStarLv, uint wingID, IEnumerable<uint>? faBaoList,
        bool showModelSceneEffect = false) =>
        UIActor.UpdateDisplayInfo(bodyType, clothId, weaponId, horseID, equipSuitStarLv, wingID, faBaoList, showModelSceneEffect);

    /// <summary>Shows a player by the short data that the server sends.</summary>
    /// <param name="horseID">Null shows the player's own, 0 none. The same holds for <paramref name="wingID"/>.</param>
    public void UpdatePlayerModel(CSRoleBaseShowData role, uint? horseID = null, uint? wingID = null, bool showFaBao = true) => UpdatePlayerModel(
        (RoleBodyType)role.BodyType, (uint)role.ClothID, (uint)role.WeaponID, horseID ?? role.HorseID, role.EquipSuitStarLv, wingID ?? role.WingID,
        showFaBao ? role.WearFaBaoList : []);

    /// <summary>Shows a monster or a pet.</summary>
    /// <param name="showIdle1">Whether the model poses for the window, instead of standing as in a battle.</param>
    public void UpdateMonsterModel(uint modelID, bool showIdle1, bool showModelSceneEffect = false) =>
        UIActor.UpdateDisplayInfo(modelID, showIdle1, showModelSceneEffect);

    public void ChangeRotaY(float rotaY) => GoModelRootTrans.LocalEuler = new(0, rotaY, 0);

    public void SetActive(bool bActive) => GoModelTrans.SceneObject.SetActive(bActive);

    public void SetInterfaceShow(ModelType type, bool isShow) => UIActor.SetModelShow(type, isShow);

    public void SetGray(bool isGray) => UIActor.Display.SetGray(isGray);

    public void SetEffectActive(bool isActive) => UIActor.Display.SetEffectActive(isActive);

    /// <summary>Sets the callback for a part of the model that has loaded.</summary>
    public void SetModelCreateCallBack(Action<ModelType>? callBack) => modelCreateCallBack = callBack;

    /// <summary>Sets the callback for a part of the model that is shown.</summary>
    public void SetModelModelShowCallBack(Action<ModelType>? callBack) => modelModelShowCallBack = callBack;

    protected override void OnCreate()
    {
        InitModelRoot(c_scale);
        UIActor = new(GoModelRootTrans);
        UIActor.Event.AddEventListener<ModelType>((int)ActorEventType.ModelCreated, type => OnModelPartChanged(type, modelCreateCallBack), this);
        UIActor.Event.AddEventListener<ModelType>((int)ActorEventType.ModelShow, type => OnModelPartChanged(type, modelModelShowCallBack), this);
        UISys.Mgr.ActorCameraMgr.RegUIActorModel(this);
    }

    protected override void OnUpdate() => UIClipEffectMgr.Instance.CheckClipEffect(GoModelTrans.SceneObject);

    protected override void OnDestroy()
    {
        UIClipEffectMgr.Instance.RmvScrollRect(GoModelTrans.SceneObject);
        UIActor.Destroy();
        UISys.Mgr.ActorCameraMgr.UnRegUIActorModel(this);
    }

    private void OnModelPartChanged(ModelType type, Action<ModelType>? callBack)
    {
        ResetSortingLayer();
        // OnUpdate clips the model again in the next frame, with the new part.
        UIClipEffectMgr.Instance.RmvScrollRect(GoModelTrans.SceneObject);
        callBack?.Invoke(type);
    }

    private void ShowPlayer(
        RoleBodyType bodyType, PlayerEquipData equips, PlayerFashionData fashions, uint weaponID, uint clothID, uint horseID, uint equipSuitStarLv, uint wingID,
        IEnumerable<uint>? faBaoList, bool showModelSceneEffect)
    {
        if (weaponID == 0)
            weaponID = fashions.GetShownWeapon(equips.GetEquippedItemId(EquipPosDefine.EquipWeapon));

        if (clothID == 0)
            clothID = fashions.GetShownCloth(equips.GetEquippedItemId(EquipPosDefine.EquipCloth));

        if (equipSuitStarLv == 0)
            equipSuitStarLv = equips.GetEquipSuitStarLv();

        UpdatePlayerModel(bodyType, clothID, weaponID, horseID, equipSuitStarLv, wingID, faBaoList ?? [], showModelSceneEffect);
    }
}
