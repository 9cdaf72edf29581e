using net;
using ResDef;

namespace PracticeServer;

/// <summary>An opponent on the ladder: a hero, or the robot that stands one place below the last hero.</summary>
/// <param name="Hero">Null for the robot.</param>
public sealed record Contender(Role? Hero, int Rank)
{
    public const uint RobotId = 1;

    private const uint c_robotPower = 200;

    public ulong Id => Hero?.Base.RoleID ?? RobotId;

    public uint FightVal => Hero?.Base.FightVal ?? c_robotPower;

    public byte IsRobot => (byte)(Hero is null ? 1 : 0);

    public void FillProfile(CSRoleBaseShowData shown)
    {
        if (Hero is not null)
        {
            Hero.FillProfile(shown);
        }
        else
        {
            shown.RoleID = RobotId;
            shown.FightVal = FightVal;
            shown.BodyType = (byte)RoleBodyType.ROLE_BODY_MALE;
        }
    }
}
