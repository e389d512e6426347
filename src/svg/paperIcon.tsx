import type {ComponentProps} from 'react';
import type {PaperProvider} from 'react-native-paper';
import {Icon} from '#/svg/Icon';
import {type IconName, icons} from '#/svg/icons';

type Settings = NonNullable<ComponentProps<typeof PaperProvider>['settings']>;

/** Names by which the component kit asks for icons of its own accord. */
const kitNames: Record<string, IconName> = {
  magnify: 'search',
  'menu-down': 'chevron-down',
  'dots-vertical': 'dots',
  'content-copy': 'copy',
  'checkbox-marked': 'checkbox-checked',
  'checkbox-blank-outline': 'checkbox',
};

const isIconName = (name: string): name is IconName => Object.hasOwn(icons, name);

/** The `settings` of the component kit's provider: its icons are ours, so no icon font is loaded. */
export const paperIcon: Settings = {
  icon: ({name, size, color}) => (
    <Icon name={isIconName(name) ? name : (kitNames[name] ?? 'help')} size={size} color={color} />
  ),
};
