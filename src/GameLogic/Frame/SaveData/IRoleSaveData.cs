namespace Q9Game;

/// <summary>Marks what is kept for each role and not for the whole device. Ask for it only while a player is logged in.</summary>
public interface IRoleSaveData;
