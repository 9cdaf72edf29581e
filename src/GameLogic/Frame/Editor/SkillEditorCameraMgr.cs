/*
 * Adds no behaviour to BaseLogicSys and is registered only in skill editor mode.
 */
namespace Q9Game;

public sealed class SkillEditorCameraMgr : BaseLogicSys<SkillEditorCameraMgr>;
