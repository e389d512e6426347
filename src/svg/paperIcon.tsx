import type {ComponentProps} from 'react';
import type {PaperProvider} from 'react-native-paper';
import {Icon} from '#/svg/Icon';
import {type IconName, icons} from '#/svg/icons';

type Settings = NonNullable<ComponentProps<typeof PaperProvider>['settings']>;

const isIconName = (name: string): name is IconName => Object.hasOwn(icons, name);

/** `settings` of the component kit's provider: its buttons take our icons by name. */
export const paperIcon: Settings = {
  icon: ({name, size, color}) => (
    <Icon name={isIconName(name) ? name : 'help'} size={size} color={color} />
  ),
};
