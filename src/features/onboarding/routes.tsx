declare module '#/core/navigation' {
  interface RouteParams {
    Start: undefined;
    PhoneEntry: undefined;
    PhoneAndEmailEntry: undefined;
    MobileVerificationEntry: undefined;
    PinLogin: undefined;
    WrongFlowInterstitial: undefined;
    CurpDetailsEntry: undefined;
    AccountRecoveryMobileVerificationEntry: undefined;
  }
}
export {};
