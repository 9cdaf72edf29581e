/*
 * Builds a hero's battle entry from his saved role. FillBattleData copies identity, looks and
 * screen size, has Fill compute the attributes, and then lets the features add their own data.
 * Fill gathers the attributes in a temporary object and copies them by field name into the
 * simulation's structure.
 */
using BattleCore;
using net;

namespace PracticeServer;

/// <summary>Fills the data with which a hero enters a battle.</summary>
public static class Fighter
{
    public static void FillBattleData(this Role role, CSActorBattleData fighter)
    {
        var hero = role.Base;
        var data = fighter.PlayerData.BaseData;
        data.RoleID = hero.RoleID;
        data.RoleName = hero.RoleName;
        data.BodyType = (byte)hero.BodyType;
        data.WorldID = hero.WorldID;
        data.PlayerLevel = (int)hero.Level;
        data.PlayerFightValue = (int)hero.FightVal;
        data.Head = hero.Head;
        data.HeadSex = hero.HeadSex;
        data.HeadURL = hero.HeadURL;
        data.HeadFrame = hero.HeadFrame;
        data.TitleID = hero.TitleID;
        (data.WeaponID, data.ClothID) = role.Outfit();
        data.EquipSuitStarLv = role.SuitStars();
        var progress = role.Get<Progress>();
        // LevelRules stores the size when the client reports it; in a new Progress both sides are
        // 0.
        data.ScreenData.Width = progress.ScreenWidth;
        data.ScreenData.Height = progress.ScreenHeight;
        Fill(fighter.PlayerData.AttrData, role);
        // Must follow Fill, which sets MaxHP: the hero starts at full health.
        fighter.PlayerData.ActorRunData.Hp = fighter.PlayerData.AttrData.MaxHP;
        // Features run last and find Hp already set, so one that changes MaxHP must adjust Hp too.
        RequestDispatcher.Features.TryForEach(feature => feature.FillBattleData(role, fighter));
    }

    /// <summary>Converts the hero's attributes to the fixed-point numbers of the battle simulation.</summary>
    public static void Fill(CSActorBattleAttrData battle, Role role)
    {
        var attributes = new CSActorAttrData();
        role.FillAttributes(attributes);
        Bots.HoldBack(role, attributes);

        // The simulation has only bullet and collision damage, so general damage reduction is added to both.
        attributes.BulletDamageReduce += attributes.DamageReduce;
        attributes.CollisionDamageReduce += attributes.DamageReduce;
        attributes.BulletDamageReduceRatio += attributes.DamageReduceRatio;
        attributes.CollisionDamageReduceRatio += attributes.DamageReduceRatio;
        foreach (var field in typeof(CSActorBattleAttrData).GetFields())
        {
            // Fields are matched by exact name; one without a counterpart silently becomes 0.
            var value = Convert.ToSingle(typeof(CSActorAttrData).GetField(field.Name)?.GetValue(attributes) ?? 0f);
            if (field.FieldType == typeof(int))
                field.SetValue(battle, (int)value);
            else
                field.SetValue(battle, FP.FromFloat(value).RawValue);
        }
    }
}
