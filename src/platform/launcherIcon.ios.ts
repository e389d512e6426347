import {getAppIconName, setAlternateAppIcon} from 'expo-alternate-app-icons';

const DEFAULT_ICON = 'TavuLauncher';

/** Returns the name of the current icon. iOS has no name for the default icon. */
export const getIcon = (): string => getAppIconName() ?? DEFAULT_ICON;

export async function changeIcon(name: string = DEFAULT_ICON): Promise<void> {
  await setAlternateAppIcon(name === DEFAULT_ICON ? null : name);
}

export const resetIcon = (): Promise<void> => changeIcon();
