namespace LarderLane.Service;

/// <summary>The request asks for something that it may not have, or makes no sense.</summary>
sealed class RefusedException(string why) : Exception(why);
