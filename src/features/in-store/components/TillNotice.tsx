import {translate} from '#/localisation/i18n';
import {devicePlatformIs} from '#/platform/devicePlatformIs';
import {NoticeBox} from './NoticeBox';

/** Only Google's wallet brings the card to a till: whoever lacks it hears so before they borrow. */
export const TillNotice = () =>
  devicePlatformIs('android') ? null : (
    <NoticeBox
      text={translate('in_store_no_till_description')}
      title={translate('in_store_no_till')}
    />
  );
