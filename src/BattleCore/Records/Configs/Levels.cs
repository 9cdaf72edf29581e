using ProtoBase;

// The columns that the battle gets. Of most tables GameProto has the whole rows, in classes of the same names.
namespace BattleCore;

[Record]
public partial class LevelBaseConfig
{
    public uint LevelID;
    public int ChapterID, Sort; // the battle doesn't read them
    public byte LogicType; // LevelLogicType
    public uint MapGroupID;
    public FP BaseMapWidth, BaseMapHeight;
    [Fixed(4)] public FP[] MapBorderParam, ViewBorderParam; // left, right, upper, lower; an axis has two borders, or 0;0 if it is open
    public FP HpAddRate, AttackAddRate, DamageReduceAddRate; // added to the monsters' HP and attack (fractions) and damage reduction
    public int TimeLimit; // seconds
    public uint UpLevelID, RandomSkiilPoolID, RandomSupplySkiilPoolID; // how players level up, and the pools of the skills and supplies that they are offered
    public int LearnAtkRandomSkillCount, LearnDefRandomSkillCount, LearnOtherRandomSkillCount;
    public int ReflectWidth, ReflectHeight; // how far from their caster bullets of the type MoveDiagonal start; 0: the default
    public uint PlayerBornPosId;
    public uint BornPosID; // the battle doesn't read it
    public FP TeamDisX, TeamDisY; // distances within which players stand together
    public uint AddBuff; // buff for players who stand together
}

[Record]
public partial class BattleLvUpConfig { public uint UpLevelID; public int Lv, Exp; }

[Record]
public partial class ViewChangeConfig
{
    public uint ViewChgID;
    public FP ViewChgValue; // zoom; 0: unchanged
    public FP ChgTime, KeepTime, RevertTime; // seconds
}

[Record]
public partial class TongRenBaseConfig { public int WaveID, Level; }

/// <summary>Parameters of the endless challenge: <c>ParamID</c> of <see cref="TongRenZhenParamConfig"/>.</summary>
public enum TongRenZhenParam
{
    TONGREN_PARAM_DAILY_FREE_CHALLENGE = 1, // tries a day
    TONGREN_PARAM_DAILY_BYU_LADDERID = 2, // price list of more tries
    TONGREN_PARAM_SINGLE_BATTLE_MAX_WAVE = 6, // waves of a run
    TONGREN_PARAM_SAODANG_MIN_WAVE = 7, // the wave that unlocks the sweep
}

[Record]
public partial class TongRenZhenParamConfig { public uint ParamID; public int ParamValue; }
