import {settings} from '#/platform/settings';
import {showServicePage} from '#/platform/showServicePage';

interface Capture {
  /** The id that the service gave to what it has captured. */
  documentUuid?: string;
}

/** In a browser, the local back end stands in for the services. Undefined when the user cancels. */
async function showCapturePage(token: string): Promise<Capture | undefined> {
  const answer = await showServicePage(
    `${settings.backEndAddress}identity-capture/${encodeURIComponent(token)}`,
    {es: 'Verificación de identidad', en: 'Identity verification'},
  );
  if (answer === 'failed') {
    throw new Error('The capture failed');
  }
  return typeof answer === 'object' && answer !== null ? answer : undefined;
}

/**
 * The services that photograph a user's identity card and record a video of their face. A capture
 * returns undefined or false when the user cancels, and throws when the service fails.
 */
export const identityCapture = {
  /** Without Socure, Onfido is used instead. */
  hasSocure: true,

  /**
   * Calls back with whether the services may use the camera: at once, after asking the user if
   * necessary, and whenever they return to the app. Returns a function that stops it.
   */
  watchCameraPermission(tell: (isAllowed: boolean) => void): () => void {
    // The page that plays the services uses no camera.
    tell(true);
    return () => {};
  },

  /** Returns whether everything was captured. */
  captureWithOnfido: async (sdkToken: string): Promise<boolean> =>
    Boolean(await showCapturePage(sdkToken)),

  /** Returns the document's uuid. */
  captureWithSocure: async (sdkKey: string): Promise<string | undefined> =>
    (await showCapturePage(sdkKey))?.documentUuid,
};
