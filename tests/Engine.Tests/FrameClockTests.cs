namespace LarderLane.Tests;

public class FrameClockTests
{
    /// <summary>A stopwatch that moves on a little whenever somebody looks at it, and a date that can run ahead of it.</summary>
    sealed class Watch : TimeProvider
    {
        long _ticks;

        public TimeSpan Asleep;
        public override long TimestampFrequency => TimeSpan.TicksPerSecond;
        public override long GetTimestamp() => _ticks += TimeSpan.TicksPerMillisecond;
        public override DateTimeOffset GetUtcNow() => DateTimeOffset.UnixEpoch.AddTicks(_ticks) + Asleep;
    }

    [Fact]
    public void The_night_of_a_sleeping_computer_counts_once()
    {
        var watch = new Watch();
        var clock = new FrameClock(0, watch);
        Assert.InRange(clock.Next(60), 0.01f, 0.05f);
        watch.Asleep = TimeSpan.FromHours(8);
        Assert.InRange(clock.Next(60), 8 * 3600, 8 * 3600 + 1);
        Assert.InRange(clock.Next(60), 0.01f, 0.05f);
        watch.Asleep -= TimeSpan.FromHours(1);                  // somebody sets the date back
        Assert.InRange(clock.Next(60), 0.01f, 0.05f);
    }
}
