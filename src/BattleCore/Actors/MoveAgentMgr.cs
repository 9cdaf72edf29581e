/*
 * Adds no members, so its behaviour is that of BattleSystem.
 */
namespace BattleCore;

public sealed class MoveAgentMgr : BattleSystem;
