namespace Velmora.Tables;

/// <summary>Names for rivals that the game plays itself.</summary>
static class NameMaker
{
    public static void Make(Maker maker) => maker.Tables.Add(new RandomNamesConfig
    {
        RandomNames = [.. maker.Read("names").Select((line, i) => new RobotName { ID = i + 1, Name = line["Name"] })],
    });
}
