namespace Velmora.Engine;

/// <summary>
/// Records a stage's frame, so that it can be played by whatever shows it. While it only records, the other cores paint the frame's new
/// pictures; and it knows where the frame differs from the last one.
/// </summary>
sealed class FrameRecorder : IDisposable
{
    readonly SKPictureRecorder recorder = new();

    public FrameMarks Marks { get; } = new();

    /// <param name="isAllNew">What was played last is lost.</param>
    public SKPicture Record(Stage stage, int width, int height, bool isAllNew)
    {
        Marks.BeginFrame(width, height, isAllNew);
        stage.Draw(recorder.BeginRecording(new(0, 0, width, height), true), Marks);
        return recorder.EndRecording();
    }

    public void Dispose() => recorder.Dispose();
}
