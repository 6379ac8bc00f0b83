namespace LarderLane.Engine;

public enum RollOff { Logarithmic, Linear }
