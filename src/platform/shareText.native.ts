import {Share} from 'react-native';
import {showNativeSheet} from '#/platform/nativeSheet';

export const canShareText = (): boolean => true;

export async function shareText(title: string, text: string): Promise<void> {
  await showNativeSheet(() => Share.share({title, message: text}, {dialogTitle: title}));
}
