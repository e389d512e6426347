import {requireOptionalNativeModule} from 'expo';

interface InstalledApps {
  getPackageNames(): Promise<string[]>;
}

export async function getInstalledApps(): Promise<string[]> {
  return (
    (await requireOptionalNativeModule<InstalledApps>('InstalledApps')?.getPackageNames()) ?? []
  );
}
