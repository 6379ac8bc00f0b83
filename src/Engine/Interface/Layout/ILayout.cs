namespace LarderLane.Engine;

interface ILayout { void Arrange(); }
