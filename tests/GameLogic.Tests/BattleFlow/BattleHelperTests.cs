using System.Collections;
using System.Reflection;
using net;
using ProtoBase;
using Q9Game;

namespace GameLogic.Tests.BattleFlow;

public sealed class BattleHelperTests
{
    private int m_next;

    /// <summary>Else the server would check another battle than the one that was fought.</summary>
    [Fact]
    public void A_battles_start_survives_the_way_into_the_simulation_and_back()
    {
        var record = (CSBattleLevelStartParam)Fill(new CSBattleLevelStartParam());
        foreach (var player in record.PlayerData) LeaveOutWhatBattlesDontUse(player);
        record.RoyalBattleData.RivalShowData.TitleID = 0;

        var param = BattleHelper.LevelFromCs(record);
        foreach (var player in record.PlayerData.Take(record.PlayerCount))
            param.AddPlayerCreateParam(BattleHelper.GetPlayerCreateParamFromCSPlayerData(player));
        var back = BattleHelper.StartParamToCs(param, record.Fps, record.SkipFrameMode, record.RandomSeed);

        Assert.Equal(Pack(record), Pack(back));
    }

    /// <summary>Flags and data of the modes find each other by their names. One that doesn't would let its mode begin without them.</summary>
    [Fact]
    public void The_enter_level_push_calls_each_mode_as_the_battles_record_does()
    {
        var fields = typeof(CSBattleLevelStartParam).GetFields();
        var flags = fields.Index().Where(static field => field.Item.Name.StartsWith("Has", StringComparison.Ordinal)).ToArray();
        Assert.NotEmpty(flags);
        Assert.All(
            flags.SelectMany(flag => fields[flag.Index..(flag.Index + 2)]),
            static field => Assert.Equal(field.FieldType, typeof(CSNotifyEnterLevel).GetField(field.Name)?.FieldType));
    }

    private static void LeaveOutWhatBattlesDontUse(CSBattleLevelPlayData player)
    {
        var (data, run) = (player.BaseData, player.ActorRunData);
        data.EquipBuffCount = 0;
        data.SummonData = new();
        data.SpiritData = new();
        data.TianGongData = new();
        run.ZhaoShiCount = run.SummonUseIndex = run.SummonUseTime = run.SummonFightTime = run.WJReRandSkillCnt = run.ShenJiUseCnt = run.ShenJiUseTime = 0;
        for (var i = 0; i < 2; i++)
        {
            (data.ZhaoShiSkillList[i].Pos, data.ZhaoShiTotalList[i].Pos) = (i + 1, 0);
            run.BianShenList[i].BianShenType = data.BianShenList[i].BianShenType;
        }
    }

    private static byte[] Pack(BProtoBaseStruct record)
    {
        var buffer = new PbWriteBuf(1_000_000);
        Assert.Equal(PbError.ErrorType.PB_NO_ERROR, record.pack(buffer, 0, new PbStack()));
        return buffer.getBeginPtr().AsSpan(0, buffer.getUsedSize()).ToArray();
    }

    /// <summary>Gives every field a value of its own, and every list two entries.</summary>
    private object Fill(object record)
    {
        var fields = record.GetType().GetFields();
        var counts = fields.Select(static field => field.GetCustomAttribute<CountAttribute>()?.Count).ToHashSet();
        foreach (var field in fields)
        {
            if (counts.Contains(field.Name)) field.SetValue(record, Convert.ChangeType(2, field.FieldType));
            else field.SetValue(record, Value(field.FieldType, field.GetValue(record), field.Name.StartsWith("Has") || field.Name == "IsAutoFin"));
        }

        return record;
    }

    private object Value(Type type, object? old, bool isFlag)
    {
        if (type == typeof(string)) return $"{++m_next}";
        if (type.IsPrimitive) return Convert.ChangeType(isFlag ? 1 : (++m_next % 100) + 1, type);
        if (old is not IList list) return Fill(old!);
        for (var i = 0; i < 2 && i < list.Count; i++) list[i] = Value(type.GetElementType()!, list[i], false);
        return old;
    }
}
