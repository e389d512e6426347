const DEFAULT_ICON = 'TavuLauncher';

/** The name of the app's current icon in the phone's launcher. */
export const getIcon = (): string => DEFAULT_ICON;

/** Changes the app's icon. Throws if there is no icon with this name. Does nothing in a browser. */
export async function changeIcon(_name: string = DEFAULT_ICON): Promise<void> {}

export const resetIcon = (): Promise<void> => changeIcon();
