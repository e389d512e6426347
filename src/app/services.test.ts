import {store} from '#/app/store';
import {emitAnalyticEventAction} from '#/core/analytics';
import {storeReference} from '#/core/storeReference';
import {appEvents} from '#/platform/appEvents';
import {tracking} from '#/platform/tracking';
import {startServices} from './services';

jest.mock('#/platform/devicePlatformIs', () => ({
  devicePlatformIs: (name: string) => name === 'ios',
}));

test.each([
  ['undetermined', 'granted', ['question', 'allowed: true', 'start', 'Initialized']],
  ['undetermined', 'denied', ['question', 'allowed: false', 'start', 'Denied']],
  ['denied', 'denied', ['allowed: false', 'start']],
] as const)(
  'on iOS, app events start after the tracking prompt: permission %s before, %s after',
  async (previousStatus, choice, expectedSteps) => {
    const steps: string[] = [];
    const note = async (step: string) => void steps.push(step);
    jest.spyOn(tracking, 'checkPermission').mockResolvedValue(previousStatus);
    jest.spyOn(tracking, 'requestPermission').mockImplementation(async () => {
      await note('question');
      return choice;
    });
    jest
      .spyOn(appEvents, 'setTrackingAllowed')
      .mockImplementation(isAllowed => note(`allowed: ${isAllowed}`));
    jest.spyOn(appEvents, 'start').mockImplementation(() => note('start'));
    jest.spyOn(appEvents, 'logEvent').mockImplementation(note);
    storeReference.set({
      getState: store.getState,
      dispatch(action) {
        steps.push(emitAnalyticEventAction.match(action) ? action.payload.name : action.type);
        return action;
      },
    });
    await startServices();
    expect(steps).toEqual([...expectedSteps, 'APP_STATE_CHANGE']);
  },
);
