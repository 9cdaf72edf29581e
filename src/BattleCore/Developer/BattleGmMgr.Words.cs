namespace BattleCore;

/// <summary>Developer commands that change the hero. They are recorded like other commands, so a server that allows them can replay such battles.</summary>
public sealed partial class BattleGmMgr
{
    private const int c_million = 1_000_000;

    /// <summary>A permanent buff that prevents all damage.</summary>
    private const int c_godBuff = 3;

    private const string c_off = "0";

    public override bool OnInit()
    {
        RegCommand("maxhp", _ => ChangeBaseAttr(static own => own.MaxHP = c_million));
        RegCommand("smash", _ => ChangeBaseAttr(static own => own.Damage = c_million));
        RegCommand("addmp", _ =>
        {
            if (CurrActor?.ActorData is { } data)
                data.MP = data.AttrData.MaxMP;
        });
        RegCommand("addexp", parms =>
        {
            if (parms is [var text, ..] && int.TryParse(text, out var exp) && exp > 0)
                Context.logic?.GetExpCalc()?.AddExp(CurrActor, exp);
        });
        RegCommand("setgod", parms =>
        {
            if (parms is [c_off, ..])
                CurrActor?.BuffMgr?.RmvBuff(c_godBuff);
            else
                CurrActor?.BuffMgr?.AddBuff(c_godBuff, CurrActor);
        });
        return true;
    }

    private void ChangeBaseAttr(Action<ActorAttrData> change)
    {
        if (CurrActor?.ActorData is not { } data)
            return;

        change(data.m_baseData);
        data.MarkBaseImpactDirty();
    }
}
