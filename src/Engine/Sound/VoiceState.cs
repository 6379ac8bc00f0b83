namespace LarderLane.Engine;

enum VoiceState { Free, Playing, Paused, Stopping, Finished }
