import {withDefaults} from '#/api/applyDefaults';
import {shortTimeout, TavuApiClient} from '#/api/client';
import {
  GET_ACCOUNT_DETAILS,
  GET_CERDIT_GROWTH_DETAIL,
  GET_STATUS_DETAULS,
  UPDATE_APP_THEME,
} from '#/api/endpoints';
import {
  accountDetails,
  appThemeResponse,
  creditPotentialDetails,
  statusDetails,
} from '#/api/responseDefaults';

export const getAccountDetails = () =>
  withDefaults(
    accountDetails,
    shortTimeout.get(GET_ACCOUNT_DETAILS, undefined, 'GET_ACCOUNT_DETAILS'),
  );

export const getStatusDetails = () =>
  withDefaults(
    statusDetails,
    shortTimeout.get(GET_STATUS_DETAULS, undefined, 'GET_STATUS_DETAILS'),
  );

export const getAccountCreditGrowthDetails = () =>
  withDefaults(
    creditPotentialDetails,
    shortTimeout.get(GET_CERDIT_GROWTH_DETAIL, undefined, 'GET_CREDIT_GROWTH_DETAILS'),
  );

export const updateAppTheme = (uuid: string) =>
  withDefaults(
    appThemeResponse,
    TavuApiClient.put(UPDATE_APP_THEME, {uuid}, 'UPDATE_APP_THEME_REQUEST'),
  );
