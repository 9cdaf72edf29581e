using ResDef;

namespace Q9Game;

/// <summary>Whom the player wants to see on the world map.</summary>
public sealed class JiangHuSaveData : BaseClientData
{
    private const string c_onlyFriendKey = "JiangHu_IsOnlyFriend", c_showNumKey = "JiangHu_ShowNum";

    public int IsOnlyFriend;

    /// <summary>0 few, 1 some, 2 many.</summary>
    public int ShowNum = 1;

    public static JiangHuSaveData Current => ClientSaveData.Instance.GetSaveData<JiangHuSaveData>();

    /// <summary>So many players are shown, the hero among them.</summary>
    public int MostShown => (int)JiangHuConfigMgr.Instance.GetFloatParam((DPlatform.IsWebGLPlatform() ? 0 : ShowNum) switch
    {
        0 => JiangHuFuncID.PEOPLEONSCREENLESS,
        1 => JiangHuFuncID.PEOPLEONSCREENMIDDLE,
        _ => JiangHuFuncID.PEOPLEONSCREENMORE,
    });

    protected override void Serialize(DJsonData json)
    {
        json.AddDictData(c_onlyFriendKey, IsOnlyFriend);
        json.AddDictData(c_showNumKey, ShowNum);
    }

    protected override void Deserialize(DJsonData json)
    {
        IsOnlyFriend = json.GetIntDataByKey(c_onlyFriendKey);
        ShowNum = json.GetIntDataByKey(c_showNumKey);
    }
}
