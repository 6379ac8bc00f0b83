/*
 * Behaves just as I2_Rawimg does, under a type name of its own.
 */
namespace LarderLane;

public sealed class I2_rawImage : I2_Rawimg;
