import {settings} from '#/platform/settings';
import {showServicePage} from '#/platform/showServicePage';

interface Capture {
  /** The id that the service gave to what it has captured. */
  documentUuid?: string;
}

/** The local back end plays the services for a browser. Gives nothing when the person cancels. */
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
 * The services that take a picture of a person's identity card and a video of their face. A capture
 * gives nothing when the person cancels it, and fails when the service does.
 */
export const identityCapture = {
  /** Who is to use Socure goes to Onfido where the app lacks it. */
  hasSocure: true,

  /**
   * Tells whether the services may use the camera: at once, after asking the person if need be, and
   * whenever the person returns to the app. Gives back what ends this.
   */
  watchCameraPermission(tell: (isAllowed: boolean) => void): () => void {
    // The page that plays the services uses no camera.
    tell(true);
    return () => {};
  },

  /** Tells whether everything was captured. */
  captureWithOnfido: async (sdkToken: string): Promise<boolean> =>
    Boolean(await showCapturePage(sdkToken)),

  /** Gives the document's uuid. */
  captureWithSocure: async (sdkKey: string): Promise<string | undefined> =>
    (await showCapturePage(sdkKey))?.documentUuid,
};
