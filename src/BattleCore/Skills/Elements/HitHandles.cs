/*
 * Binds four kinds of element data to handle types that add no behaviour: their triggers come from
 * the data through the base classes, and OnStart stays empty.
 */
namespace BattleCore;

public sealed class SkillRuleEventHandle(SkillElemRuleEvent elemData) : SkillTemplateHandle<SkillElemRuleEvent>(elemData);

public sealed class SkillShootPointHandle(SkillElemShootPoint elemData) : SkillShootBaseHandle<SkillElemShootPoint>(elemData);

public sealed class SkillBulletHandle(SkillElemBullet elemData) : SkillShootBaseHandle<SkillElemBullet>(elemData);

public sealed class SkillLightChainHandle(SkillElemLightChain elemData) : SkillShootBaseHandle<SkillElemLightChain>(elemData);
