namespace LarderLane.Engine;

/// <summary>
/// Measures the frames and keeps their pace. Pictures appear in the screen's steady beat although the program notices them a little
/// early or late; moving the world by the beat instead of by the clock keeps motion even.
/// </summary>
sealed class FrameClock(int refreshRate, TimeProvider time)
{
    /// <summary>Seconds that no frame takes and no correction of the date.</summary>
    const double Sleep = 30;

    readonly double _beat = refreshRate > 0 ? 1.0 / refreshRate : 0;
    long _last = time.GetTimestamp();
    DateTimeOffset _date = time.GetUtcNow();
    double _error;

    /// <summary>Ends a frame and answers its length. Waits where neither the work nor the screen took long enough.</summary>
    public float Next(int targetRate)
    {
        // from 60 on the screen sets the pace; the limit only holds where drivers ignore it
        double shortest = 0.9 / (targetRate >= 60 ? Math.Max(targetRate, refreshRate) : Math.Max(1, targetRate) * 0.9);
        double measured;
        while ((measured = time.GetElapsedTime(_last).TotalSeconds) < shortest)
            if (shortest - measured > 0.002) Thread.Sleep(1);
            else Thread.SpinWait(50);
        _last = time.GetTimestamp();

        // the stopwatch of a computer that sleeps can stand still; its date goes on
        var date = time.GetUtcNow();
        double asleep = (date - _date).TotalSeconds - measured;
        _date = date;
        if (asleep > Sleep) return (float)(measured + asleep);

        if (_beat == 0) return (float)measured;
        double beats = Math.Round((measured + _error) / _beat), even = beats * _beat;
        if (beats == 0 || Math.Abs(measured - even) > 0.25 * _beat)
        {
            _error = 0;
            return (float)measured;
        }
        _error += measured - even;
        return (float)even;
    }
}
