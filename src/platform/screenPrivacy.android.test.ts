import {preventScreenshots} from './screenPrivacy.android';

const mockCalls: boolean[] = [];
jest.mock('expo', () => ({
  requireOptionalNativeModule: () => ({
    blockScreenshots: async (isBlocked: boolean) => mockCalls.push(isBlocked),
  }),
}));

function setVisibility(state: DocumentVisibilityState) {
  jest.spyOn(document, 'visibilityState', 'get').mockReturnValue(state);
  document.dispatchEvent(new Event('visibilitychange'));
}

test('screenshots stay blocked until the user returns to the app, even if the secret was hidden', () => {
  const allowScreenshots = preventScreenshots();
  setVisibility('hidden');
  allowScreenshots();
  expect(mockCalls).toEqual([true]);
  setVisibility('visible');
  expect(mockCalls).toEqual([true, false]);
});
