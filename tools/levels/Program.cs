using Velmora.Levels;

// Makes all levels again: dotnet run -c Release --project tools/levels
var content = Path.Combine(Environment.CurrentDirectory, "content");
ClassTable.Write(Path.Combine(content, "Levels"), Rhythm.Levels, CalendarRhythm.Levels);
