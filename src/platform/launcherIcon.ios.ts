import {getAppIconName, setAlternateAppIcon} from 'expo-alternate-app-icons';

export const DEFAULT_ICON = 'TavuLauncher';

/** To the system the default icon has no name. */
export const getIcon = (): string => getAppIconName() ?? DEFAULT_ICON;

export async function changeIcon(name: string = DEFAULT_ICON): Promise<void> {
  await setAlternateAppIcon(name === DEFAULT_ICON ? null : name);
}

export const resetIcon = (): Promise<void> => changeIcon();
