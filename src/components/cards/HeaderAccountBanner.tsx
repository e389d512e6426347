import type {ServerNotice} from '#/api/types/banner';
import {customColors} from '#/theme/theme';
import {NoticeCard} from './NoticeCard';

type HeaderAccountBannerProps = {banner: ServerNotice; bannerType?: string};

/** A message about the user's account. It is blue if the type is "INFO", and otherwise red. */
export function HeaderAccountBanner({banner, bannerType}: HeaderAccountBannerProps) {
  const backgroundColor = bannerType === 'INFO' ? customColors.tavuBlue : customColors.alert;
  return <NoticeCard backgroundColor={backgroundColor} notice={banner} />;
}
