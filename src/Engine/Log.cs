namespace Velmora.Engine;

/// <summary>What the game says about itself. Each line goes to whoever listens on the current stage.</summary>
public static class Log
{
    public static void Info(string text) => Write(LogLevel.Info, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    public static void Error(string text, Exception? exception = null) =>
        Write(LogLevel.Error, exception == null ? text : $"{text}: {exception}");

    static void Write(LogLevel level, string text)
    {
        if (Stage.HasCurrent) Stage.Current.Logged(new LogLine(level, text));
        else Console.Error.WriteLine($"{level}: {text}");
    }
}

public enum LogLevel { Info, Warning, Error }

public record struct LogLine(LogLevel Level, string Text);
