/*
 * Creates a small bitmap, so a missing native Skia library fails here.
 */
namespace Velmora.Tests;
public class Smoke { [Fact] public void SkiaIsHere() { using var b = new SKBitmap(2,2); Assert.Equal(2, b.Width);} }
