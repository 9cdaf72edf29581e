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
    SysSoundInsideLvUp = 209, // the hero levels up in a battle
    SysSoundTakeCardOneReward = 210, // one prize is drawn
    SysSoundTakeCardFiveReward = 211, // several prizes are drawn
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
    SysSoundJinBi1 = 226, // little gold is gained; the next two are for more
    SysSoundJinBi2 = 227,
    SysSoundJinBi3 = 228,
    SysSoundYuYeZi1 = 229, // little jade is gained; the next two are for more
    SysSoundYuYeZi2 = 230,
    SysSoundYuYeZi3 = 231,
    SysSoundBattleXuanJiNeng = 232, // a skill choice opens
    SysSoundBattleZhuanPanZg = 233, // the trail of lights on the turntable moves
    SysSoundBattleZhuanPanYh = 234,
    SysSoundBattleZhuanPanHd = 235, // lights spread on the turntable
    SysSoundBattleZhuanPanXd = 236, // the turntable shows the skills that are won
    SysSoundBattleZhuanPanSzg = 237, // three lights run around the turntable
    SysSoundBattleZhuanPanSyh = 238, // fireworks announce three skills
    SysSoundBattleZhuanPanWyh = 239, // fireworks announce five skills
    SysSoundJieMiBaoZha2 = 240, // the road puzzle ends with an explosion
    SysSoundJieMiBaoDefeat = 241, // the road puzzle is lost
    SysSoundBattleYuJing = 242, // a boss is announced
    SysSoundDecompose = 243,
    SysSoundCompound = 244,
    SysSoundFightUp = 245,
    SysSoundSoulStart = 246,
    SysSoundSoulEnd = 247,
    SysSoundStartFerry = 248, // a break-through of the refined soul begins
    SysSoundFerrySuccess = 249,
    SysSoundFerryFailed = 250,
    SysSoundShenJiBuild = 251,
    SysSoundShenJiUpgrade = 252,
    SysSoundShenJiDestroy = 253,
    SysSoundGodTreeAttackWave = 254,
    SysSoundFruitsFeastDeleteSound = 255,
    SysSoundBattleDiaoLuo = 256,
    SysSoundBattleShengJi = 257,
}
