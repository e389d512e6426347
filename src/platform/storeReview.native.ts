import {requestReview} from 'expo-store-review';

export async function requestStoreReview(): Promise<void> {
  await requestReview();
}
