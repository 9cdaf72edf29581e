namespace Q9Game;

/// <summary>Marks a record that is saved separately for each role. Request it only while a role is logged in.</summary>
public interface IRoleSaveData;
