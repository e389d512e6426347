/** The icon that the app comes with. */
export const DEFAULT_ICON = 'TavuLauncher';

/** The name of the icon by which the phone's launcher shows the app. */
export const getIcon = (): string => DEFAULT_ICON;

/** Changes the icon. Throws when there is none with this name. Does nothing in a browser. */
export async function changeIcon(_name: string = DEFAULT_ICON): Promise<void> {}

export const resetIcon = (): Promise<void> => changeIcon();
