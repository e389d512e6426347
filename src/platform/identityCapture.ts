import {settings} from '#/platform/settings';
import {showServicePage} from '#/platform/showServicePage';

interface Capture {
  /** The id that the service has given to the captured document. */
  documentUuid?: string;
}

/** Opens the sandbox's page, which replaces the services in a browser. Undefined if the user cancels. */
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
  /** Whether Socure can be used. If not, the app uses Onfido. */
  hasSocure: true,

  /**
   * Reports whether the services may use the camera: first after prompting the user if necessary, then
   * whenever the user returns to the app. Returns a function that stops this.
   */
  watchCameraPermission(onChange: (isAllowed: boolean) => void): () => void {
    // The page that replaces the services uses no camera.
    onChange(true);
    return () => {};
  },

  /** Returns whether everything was captured. */
  captureWithOnfido: async (sdkToken: string): Promise<boolean> =>
    Boolean(await showCapturePage(sdkToken)),

  /** Returns the document's uuid. */
  captureWithSocure: async (sdkKey: string): Promise<string | undefined> =>
    (await showCapturePage(sdkKey))?.documentUuid,
};
