import {requireOptionalNativeModule} from 'expo';

interface WebData {
  clear(): Promise<void>;
}

export async function clearWebData(): Promise<void> {
  await requireOptionalNativeModule<WebData>('WebData')?.clear();
}
