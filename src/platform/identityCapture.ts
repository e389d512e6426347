import {settings} from '#/platform/settings';
import {showServicePage} from '#/platform/showServicePage';

interface Capture {
  /** The id that the capture service has given to the photographed document. */
  documentUuid?: string;
}

/**
 * Opens a page of the sandbox, which replaces the capture services in a browser. Returns undefined if the
 * user cancels.
 */
async function showCapturePage(token: string): Promise<Capture | undefined> {
  const result = await showServicePage(
    `${settings.backEndAddress}identity-capture/${encodeURIComponent(token)}`,
    {es: 'Verificación de identidad', en: 'Identity verification'},
  );
  if (result === 'failed') {
    throw new Error('The capture failed');
  }
  return typeof result === 'object' && result !== null ? result : undefined;
}

/**
 * The services that photograph the user's identity card and record a video of their face. A capture
 * returns undefined or false if the user cancels, and throws if the service fails.
 */
export const identityCapture = {
  /** True if the service Socure is available. Otherwise, the app uses the service Onfido. */
  hasSocure: true,

  /**
   * Prompts the user for access to the camera if necessary, and calls `onChange` with the result. Calls it
   * again whenever the user returns to the app. Returns a function that stops this.
   */
  watchCameraPermission(onChange: (isAllowed: boolean) => void): () => void {
    // In a browser, a page of the sandbox replaces the capture services. It needs no camera.
    onChange(true);
    return () => {};
  },

  /** Returns whether the user has completed the capture. */
  captureWithOnfido: async (sdkToken: string): Promise<boolean> =>
    Boolean(await showCapturePage(sdkToken)),

  /** Returns the id of the photographed document. */
  captureWithSocure: async (sdkKey: string): Promise<string | undefined> =>
    (await showCapturePage(sdkKey))?.documentUuid,
};
