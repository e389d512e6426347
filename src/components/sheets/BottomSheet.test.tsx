import {act, screen, waitFor} from '@testing-library/react';
import {useState} from 'react';
import {Share} from 'react-native';
import {navigateBack, navigateByName} from '#/core/navigation';
import {shareText} from '#/platform/shareText.native';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {wait} from '#/testing/wait';
import {BottomSheet} from './BottomSheet';

let show: (titles: string[]) => void;

function ScreenWithSheets() {
  const [shown, setShown] = useState<string[]>([]);
  show = setShown;
  return ['First', 'Second'].map(title => (
    <BottomSheet
      isVisible={shown.includes(title)}
      key={title}
      onCancel={() => setShown([])}
      title={title}
    >
      {null}
    </BottomSheet>
  ));
}

const getSheets = () =>
  screen.queryAllByRole('dialog').map(sheet => sheet.getAttribute('aria-label'));

test('a sheet only opens on the current screen, and only if no other sheet is open', async () => {
  renderRoutes(createStore(), [
    {name: 'Home', getComponent: () => ScreenWithSheets},
    {name: 'AccountSettings'},
  ]);
  act(() => show(['First']));
  act(() => show(['First', 'Second']));
  expect(getSheets()).toEqual(['First']);
  act(() => show(['Second']));
  expect(getSheets()).toEqual(['Second']);

  act(() => void navigateByName('AccountSettings'));
  await waitFor(() => expect(getSheets()).toEqual([]));
  act(() => void navigateBack());
  expect(getSheets()).toEqual([]);

  act(() => void navigateByName('AccountSettings'));
  act(() => show(['First']));
  expect(getSheets()).toEqual([]);
  act(() => void navigateBack());
  await waitFor(() => expect(getSheets()).toEqual(['First']));
});

test("a sheet waits until the phone's own sheet for sharing has closed", async () => {
  jest.useFakeTimers();
  renderRoutes(createStore(), [{name: 'Home', getComponent: () => ScreenWithSheets}]);
  let close = (_result: {action: 'dismissedAction'}) => {};
  jest.spyOn(Share, 'share').mockReturnValue(new Promise(resolve => (close = resolve)));
  shareText('Title', 'Text');
  act(() => show(['First']));
  await wait(60_000);
  expect(getSheets()).toEqual([]);
  close({action: 'dismissedAction'});
  await wait(1500);
  expect(getSheets()).toEqual(['First']);
  jest.useRealTimers();
});
