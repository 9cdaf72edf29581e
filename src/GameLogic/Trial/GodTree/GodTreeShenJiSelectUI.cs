namespace Q9Game;

/// <summary>Lets the player choose which of his machines he can build at the god tree.</summary>
public sealed class GodTreeShenJiSelectUI : GodTreeSelectUI
{
    protected override IEnumerable<GodTreeChoice> Choices => ShenJiDataMgr.Instance.GetAllShenJiData().Where(static machine => !machine.IsLock)
        .Select(static machine => new GodTreeChoice(
            machine.ID, machine.ShowName, ShenJiCfgMgr.GetSkillDesc(machine.CurSkillId), machine.UiIcon, machine.Quality, machine.ModelID, machine.StarNum));

    protected override uint InUse => GodTreeDataMgr.Instance.GetCurWarShenJiId();

    protected override void Confirm(uint id) => GodTreeNetMgr.Instance.GodTreeSelectShenJiReq(id);
}
