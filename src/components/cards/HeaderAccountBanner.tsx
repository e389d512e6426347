import type {ServerNotice} from '#/api/types/banner';
import {customColors} from '#/theme/theme';
import {NoticeCard} from './NoticeCard';

type HeaderAccountBannerProps = {banner: ServerNotice; bannerType?: string};

/** What the person should know of their account. Only "INFO" is no alarm. */
export function HeaderAccountBanner({banner, bannerType}: HeaderAccountBannerProps) {
  const backgroundColor = bannerType === 'INFO' ? customColors.tavuBlue : customColors.alert;
  return <NoticeCard backgroundColor={backgroundColor} notice={banner} />;
}
