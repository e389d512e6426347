import type {ServerNotice} from '#/api/types/banner';
import {customColors} from '#/theme/theme';
import {NoticeCard} from './NoticeCard';

type HeaderAccountBannerProps = {banner: ServerNotice; bannerType?: string};

/** Something the user should know about their account. Every type except "INFO" is a warning. */
export function HeaderAccountBanner({banner, bannerType}: HeaderAccountBannerProps) {
  const backgroundColor = bannerType === 'INFO' ? customColors.tavuBlue : customColors.alert;
  return <NoticeCard backgroundColor={backgroundColor} notice={banner} />;
}
