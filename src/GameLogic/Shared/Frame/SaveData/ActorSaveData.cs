namespace Q9Game;

/// <summary>Client-side state of a role. Times are server seconds.</summary>
public sealed class ActorSaveData : BaseClientData, IRoleSaveData
{
    /// <summary>Begins each key of <see cref="PopPlayTipsNumDic"/>.</summary>
    public const string PopPlayTips = "PopPlayTips";

    [SaveKey("LastSelectChapterID")] public int LastSelectLevelID = -1;
    [SaveKey] public int LastSelectDifficult = 1;
    [SaveKey] public int HavePassGuide;

    /// <summary>1 until the offer for the first top-up has opened by itself.</summary>
    [SaveKey] public int IsNeedShowFirstCharge = 1;

    [SaveKey] public int CurCustomBossID; // the boss that was chosen last; nothing reads it

    /// <summary>When the player last opened the hero's road, whose button has a red dot once a day.</summary>
    [SaveKey] public int LastClickXiaKeRoadTime;

    [SaveKey] public int LastSelectHellLevelID = -1;

    /// <summary>1 if the player can enter the underworld trial alone without being asked.</summary>
    [SaveKey] public int SkipHellTips;

    /// <summary>When <see cref="PopPlayTipsNumDic"/> was last counted up.</summary>
    [SaveKey] public int LastPopUpPlayTipsTime;

    /// <summary>When the special sale last opened by itself, which it does once a day.</summary>
    [SaveKey] public int LastDailyAutoShowTime;

    [SaveKey("StoreComment_LastClickTime")] public int LastStoreCommentClickTime;

    /// <summary>1 once the request for a store review has opened by itself.</summary>
    [SaveKey("StoreComment_HasTanChuang")] public int StoreCommentHasTanChuang;

    /// <summary>When the player last switched off the pop-up of the timed chests for the day; 0 once he has switched it on again.</summary>
    [SaveKey] public int LastClickTimeLimitBootyNotTipTime;

    /// <summary>Formation scrolls of up to so many stars are selected for decomposing; 0 for none.</summary>
    [SaveKey] public int ZhenFaDecomposeDropDown;

    /// <summary>When the player last saw that he can reset the grotto, which has a red dot once a day.</summary>
    [SaveKey] public int LastMysticalGrottoReSet;

    [SaveKey] public int LastGetTiLiTime; // when stamina was last gained; nothing reads it
    [SaveKey] public int ToDayThisGetTiLiVal; // stamina gained today; nothing reads it

    /// <summary>Beginning of the god tree's season for which the difficulty below was chosen.</summary>
    [SaveKey] public int LastGodTreePlayOpenTime;

    [SaveKey] public int LastPlayGodTreeDifficult;

    /// <summary>The activity whose pop-up was shown last.</summary>
    [SaveKey] public int ZMLBHasTanChuang;

    /// <summary>When the player was last asked whether the mini-game's host may send him messages.</summary>
    [SaveKey] public int LastSubscribeTime;

    /// <summary>Number of the day's logins, counted for each mode with a speech bubble. The key is <see cref="PopPlayTips"/> and the mode's id.</summary>
    public readonly Dictionary<string, int> PopPlayTipsNumDic = [];

    protected override void Serialize(DJsonData json)
    {
        base.Serialize(json);
        foreach (var (key, count) in PopPlayTipsNumDic)
            json.AddDictData(key, count);
    }

    protected override void Deserialize(DJsonData json)
    {
        base.Deserialize(json);
        foreach (var key in json.GetDictKeyList() ?? [])
        {
            if (key.Contains(PopPlayTips))
                PopPlayTipsNumDic[key] = json.GetIntDataByKey(key);
        }
    }
}
