import {requireOptionalNativeModule} from 'expo';

interface ChangeIcon {
  getIcon(): string;
  changeIcon(name: string): Promise<void>;
}

const nativeModule = requireOptionalNativeModule<ChangeIcon>('ChangeIcon');

const DEFAULT_ICON = 'tavu';
/** The default icon's name in the Android manifest. */
const DEFAULT_ENTRY = 'Tavu';

export function getIcon(): string {
  const entry = nativeModule?.getIcon() ?? DEFAULT_ENTRY;
  return entry === DEFAULT_ENTRY ? DEFAULT_ICON : entry;
}

export async function changeIcon(name: string = DEFAULT_ICON): Promise<void> {
  await nativeModule?.changeIcon(name === DEFAULT_ICON ? DEFAULT_ENTRY : name);
}

export const resetIcon = (): Promise<void> => changeIcon();
