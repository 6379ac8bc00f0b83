namespace LarderLane;

/// <summary>How a purchase ended.</summary>
public enum PaymentResult
{
    Success = 1, Failed, Cancel, PaymentSystemError, PaymentSystemValid,
}
