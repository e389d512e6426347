import {Share} from 'react-native';

export const canShareText = (): boolean => true;

export async function shareText(title: string, text: string): Promise<void> {
  await Share.share({title, message: text}, {dialogTitle: title});
}
