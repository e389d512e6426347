/** The icon that the app comes with. */
export const DEFAULT_ICON = 'TavuLauncher';

/** The name of the icon by which the phone's launcher shows the app. */
export const getIcon = (): string => DEFAULT_ICON;

/** Changes that icon. Fails when there is none of such a name. A browser has no launcher. */
export async function changeIcon(_name: string = DEFAULT_ICON): Promise<void> {}

export const resetIcon = (): Promise<void> => changeIcon();
