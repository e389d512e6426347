import {
  find,
  getLibrary,
  hasNativeView,
  loggedErrors,
  press,
  signIn,
  startApp,
  TEST_TIMEOUT_MS,
  TIMEOUT,
} from './app';

test(
  'a document that the phone cannot display is replaced by an error with a retry',
  async () => {
    await startApp();
    await signIn();
    const {
      storeReference,
    }: typeof import('#/core/storeReference') = require('#/core/storeReference');
    storeReference.dispatch({type: 'useEverywhere/GET_USE_EVERYWHERE_CONTRACT'});
    const {fireEvent, screen, waitFor} = getLibrary();
    const findPages = () =>
      waitFor(() => {
        const [pages] = screen.root?.queryAll(({type}) => type === 'RNPDFPdfView') ?? [];
        expect(pages).toBeDefined();
        return pages as never;
      }, TIMEOUT);
    await fireEvent(await findPages(), 'change', {nativeEvent: {message: 'error|Broken file'}});
    await find(/Algo salió mal/);
    expect(hasNativeView('RNPDFPdfView')).toBe(false);
    await press('Por favor inténtalo de nuevo.');
    await findPages();
    expect(loggedErrors).toEqual([]);
  },
  TEST_TIMEOUT_MS,
);

test('a document that was cut off is not stored', async () => {
  const {storePdf}: typeof import('#/platform/pdfFiles') = require('#/platform/pdfFiles');
  const {buffer} = new TextEncoder().encode('%PDF-1.4');
  const response = {ok: true, arrayBuffer: async () => buffer} as Response;
  jest.mocked(fetch).mockResolvedValueOnce(response);
  const storing = storePdf('https://files.example/contract', 'contract.pdf');
  await expect(storing).rejects.toThrow('no complete PDF');
});
