import type {RootState} from '#/core/state';

/** The device's state as it was last collected; requests for a loan carry it. */
export const getDeviceState = ({signup}: RootState) => signup.deviceState;
