namespace LarderLane.Tour;

/// <summary>A step that did not hold; the message says what was seen instead.</summary>
sealed class TourException(string message) : Exception(message);
