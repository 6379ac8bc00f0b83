namespace LarderLane;

/// <summary>Layout variants of a track piece.</summary>
public enum TrackRemoteConfigType
{
    Z, A, B, C, D, E, F, G, H, I, J, K, L, M, N, O, P, Q, R, S, T, U, V, W, X, Y,
}
