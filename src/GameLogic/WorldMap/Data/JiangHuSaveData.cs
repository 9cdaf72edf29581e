using ResDef;

namespace Q9Game;

/// <summary>Settings of which players the world map shows.</summary>
public sealed class JiangHuSaveData : BaseClientData
{
    private const string c_onlyFriendKey = "JiangHu_IsOnlyFriend", c_showNumKey = "JiangHu_ShowNum";

    public int IsOnlyFriend; // 1 shows only friends

    /// <summary>How many players the map shows: 0 few, 1 some, 2 many.</summary>
    public int ShowNum = 1;

    public static JiangHuSaveData Current => ClientSaveData.Instance.GetSaveData<JiangHuSaveData>();

    /// <summary>The most players that the map shows, including the hero. In a browser always few.</summary>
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
