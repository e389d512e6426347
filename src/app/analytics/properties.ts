import type {RootState} from '#/core/state';
import {deviceInformation} from '#/platform/deviceInformation';

export const getUserUuid = ({bootstrap}: RootState) => bootstrap.payload?.user?.uuid || null;

export const getAnalyticsUserProperties = (state: RootState) => {
  const {payload} = state.bootstrap;
  return {
    uuid: getUserUuid(state) ?? state.auth.temporaryUserUuid,
    is_admin: payload ? String(Boolean(payload.user?.admin)) : null,
    version_code: deviceInformation.getBuildNumber(),
    version: deviceInformation.getVersion(),
  };
};
