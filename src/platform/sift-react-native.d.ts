/** The package `sift-react-native` has no types of its own. */
declare module 'sift-react-native' {
  const SiftReactNative: {
    setSiftConfig(
      accountId: string,
      beaconKey: string,
      disallowCollectingLocationData: boolean,
      serverUrlFormat: string,
    ): void;
    setUserId(userId: string): void;
    upload(): void;
  };
  export default SiftReactNative;
}
