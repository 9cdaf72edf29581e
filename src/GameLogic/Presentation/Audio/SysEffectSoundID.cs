namespace Q9Game;

/// <summary>Sounds that code plays by name, with their ids in the sound table.</summary>
public enum SysEffectSoundID
{
    SysSoundClick = 201,
    SysSoundBtnClick = 202,
    SysSoundLevelUp2 = 203,
    SysSoundEquipClick = 204,
    SysSoundBattleResultFail = 205,
    SysSoundBattleResultWin = 206,
    SysSoundPopWindowLoop = 207,
    SysSoundFuncOpen = 208,
    /// <summary>The hero levels up in a battle.</summary>
    SysSoundInsideLvUp = 209,
    /// <summary>One prize is drawn.</summary>
    SysSoundTakeCardOneReward = 210,
    /// <summary>Several prizes are drawn.</summary>
    SysSoundTakeCardFiveReward = 211,
    SysSoundShuangXiuUI = 212,
    SysSoundPopPetCompoundUI = 213,
    SysSoundPetCompoundUILoop = 214,
    SysSoundEquipLvUp = 215,
    SysSoundPetLvUp = 216,
    SysSoundEquipReforge = 217,
    SysSoundWuXueActive = 218,
    SysSoundEnterMenPai = 219,
    SysSoundGetRewardUI = 220,
    SysSoundBackBtn = 221,
    SysSoundClickBattleStart = 222,
    SysSoundSlideChapter = 223,
    SysSoundPlayerRevive = 224,
    SysSoundClickFirstCharge = 225,
    /// <summary>A little gold is gained. The next two are for more.</summary>
    SysSoundJinBi1 = 226,
    SysSoundJinBi2 = 227,
    SysSoundJinBi3 = 228,
    /// <summary>A little jade is gained. The next two are for more.</summary>
    SysSoundYuYeZi1 = 229,
    SysSoundYuYeZi2 = 230,
    SysSoundYuYeZi3 = 231,
    /// <summary>A skill choice opens.</summary>
    SysSoundBattleXuanJiNeng = 232,
    /// <summary>The trail of lights on the turntable moves.</summary>
    SysSoundBattleZhuanPanZg = 233,
    SysSoundBattleZhuanPanYh = 234,
    /// <summary>Lights spread on the turntable.</summary>
    SysSoundBattleZhuanPanHd = 235,
    /// <summary>The turntable shows the skills that are won.</summary>
    SysSoundBattleZhuanPanXd = 236,
    /// <summary>Three lights run around the turntable.</summary>
    SysSoundBattleZhuanPanSzg = 237,
    /// <summary>Fireworks announce three skills.</summary>
    SysSoundBattleZhuanPanSyh = 238,
    /// <summary>Fireworks announce five skills.</summary>
    SysSoundBattleZhuanPanWyh = 239,
    /// <summary>The road puzzle ends with an explosion.</summary>
    SysSoundJieMiBaoZha2 = 240,
    /// <summary>The road puzzle is lost.</summary>
    SysSoundJieMiBaoDefeat = 241,
    /// <summary>A boss is announced.</summary>
    SysSoundBattleYuJing = 242,
    SysSoundDecompose = 243,
    SysSoundCompound = 244,
    SysSoundFightUp = 245,
    SysSoundSoulStart = 246,
    SysSoundSoulEnd = 247,

    /// <summary>A break-through of the refined soul begins.</summary>
    SysSoundStartFerry = 248,
    SysSoundFerrySuccess = 249,
    SysSoundFerryFailed = 250,
    SysSoundShenJiBuild = 251,
    SysSoundShenJiUpgrade = 252,
    SysSoundShenJiDestroy = 253,
    SysSoundGodTreeAttackWave = 254,
    SysSoundFruitsFeastDeleteSound = 255,
    SysSoundBattleDiaoLuo = 256,
    SysSoundBattleShengJi = 257,

    /// <summary>A window is left by Escape or a tap beside it.</summary>
    SysSoundClose = 258,

    /// <summary>A touch is refused.</summary>
    SysSoundRefused = 259,
}
