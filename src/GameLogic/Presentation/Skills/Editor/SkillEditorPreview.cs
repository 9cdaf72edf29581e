using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>The skill editor's buttons, which let the actor on show use a skill.</summary>
public sealed class SkillEditorPreview
{
    private const float c_buttonWidth = 150, c_buttonHeight = 50;

    /// <summary>Distance of the buttons from the screen's lower right corner.</summary>
    private const float c_marginRight = 50, c_marginBelow = 100;

    public ActorEntity? m_casterActor { get; set; }

    /// <summary>Display id of the skill on the first button; 0 hides it.</summary>
    public int m_skillDispId { get; set; }

    /// <summary>Skill of the second button; 0 hides it.</summary>
    public int m_nextSkillId { get; set; }

    /// <summary>Distance to which the actor approaches his target.</summary>
    public float m_skillAtkRange { get; set; } = 3;

    /// <summary>Starts the editor's battle, with one button for the skill's display and one for the skill.</summary>
    /// <param name="casterResId">Id of a monster; 0 for a hero.</param>
    public void Show(uint casterResId, uint skillId)
    {
        var player = new PlayerData { roleid = 1 };
        DataCenterSys.Instance.m_curPlayerData = player;
        player.InitAttrForEditor();
        var start = new StartLevelParam { LevelType = LevelLogicType.SkillEditorType, SkillEditorParam = new() { casterResID = casterResId } };
        start.AddPlayerCreateParam(new BattleRunData(player).m_createParam);
        if (!BattleCoreSys.Instance.InitBattle(start, new(randSeed: 1, start.LevelType, skipFrameMode: 1), relayParam: null, visitParam: null))
            return;

        m_casterActor = (BattleCoreUtil.CurrBattle!.Context.logic as BattleSkillEditorLogic)?.Caster;
        m_skillDispId = SkillConfigMgr.Instance.GetSkillDispIdBySkillId(skillId);
        m_nextSkillId = (int)skillId;
    }

    public void OnGUI()
    {
        Gui.FlexibleSpace();
        using (Gui.Column())
        {
            Gui.FlexibleSpace();
            if (m_skillDispId > 0 && Gui.Button($"{m_skillDispId}", c_buttonWidth, c_buttonHeight))
                PlaySkill(SkillConfigMgr.Instance.GetSkillIdByDispIdForEditor(m_skillDispId));

            if (m_nextSkillId > 0 && Gui.Button($"{m_nextSkillId}", c_buttonWidth, c_buttonHeight))
                PlaySkill((uint)m_nextSkillId);

            Gui.Space(c_marginBelow);
        }

        Gui.Space(c_marginRight);
    }

    private void PlaySkill(uint skillId) => m_casterActor?.GetCmpt<HeroSkillPreviewCtrl>()?.DoSkill(skillId, m_skillAtkRange);
}
