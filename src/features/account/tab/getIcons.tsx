import {HEADER_ICON_SIZE, HeaderBadge} from '#/components/headers/HeaderBadge';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {Icon, type IconName} from '#/svg/Icon';
import {colors} from '#/theme/theme';

type HeaderIconProps = {
  icon: IconName;
  label: string;
  routeName: 'CustomizeApp' | 'AccountSettings';
};

const HeaderIcon = ({icon, label, routeName}: HeaderIconProps) => (
  <HeaderBadge label={label} onPress={() => navigate({routeName})}>
    <Icon color={colors.surface} name={icon} size={HEADER_ICON_SIZE} />
  </HeaderBadge>
);

/** The icons at the right of the account tab's header. */
export function getIcons(canCustomise: boolean, hasSettings: boolean) {
  const icons = [];
  if (canCustomise) {
    const label = translate('customize_app');
    icons.push(<HeaderIcon icon="palette" key="theme" label={label} routeName="CustomizeApp" />);
  }
  if (hasSettings) {
    const label = translate('account_settings_screen_header');
    icons.push(
      <HeaderIcon icon="settings" key="settings" label={label} routeName="AccountSettings" />,
    );
  }
  return icons;
}
