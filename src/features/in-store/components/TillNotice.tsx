import {translate} from '#/localisation/i18n';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {NoticeBox} from './NoticeBox';

/**
 * Warns that the card can't be used at a shop's till. Hidden on Android, where users can pay there with
 * Google Wallet.
 */
export const TillNotice = () =>
  devicePlatformIs('android') ? null : (
    <NoticeBox
      text={translate('in_store_no_till_description')}
      title={translate('in_store_no_till')}
    />
  );
