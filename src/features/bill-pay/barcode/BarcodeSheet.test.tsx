import {act, fireEvent, render, screen} from '@testing-library/react';
import {maybeMapSupportedInputs} from '#/components/products/billerInputs';
import type {BarcodeCameraProps} from '#/platform/BarcodeCamera';
import {hardwareBackButton} from '#/platform/hardwareBackButton';
import * as settings from '#/platform/openAppSettings';
import {BarcodeSheet} from './BarcodeSheet';

let camera: BarcodeCameraProps;
jest.mock('#/platform/BarcodeCamera', () => ({
  BarcodeCamera(props: BarcodeCameraProps) {
    camera = props;
    return null;
  },
}));

const onClose = jest.fn();
beforeEach(() => onClose.mockClear());

function open(mask: string) {
  const onCode = jest.fn();
  const [input] = maybeMapSupportedInputs({
    uuid: 'power',
    title: 'Power',
    supportedInputs: [{type: 'BAR_CODE', mask, keyboardType: 'NUMERIC'}],
  }).supportedInputs;
  if (input) {
    render(<BarcodeSheet input={input} isVisible onClose={onClose} onCode={onCode} />);
  }
  return onCode;
}

test.each([
  ['9999', ['123', '12345', '1234', '5678'], '1234'],
  ['99?99', ['1', '12345', '123', '12'], '123'],
])('with the mask %s, the first valid barcode of %j is used', (mask, codes, expected) => {
  const onCode = open(mask);
  act(() => {
    for (const code of codes) {
      camera.onRead(code);
    }
  });
  expect(onCode.mock.calls).toEqual([[expected, false]]);
});

test('without a camera, the user types the barcode', () => {
  const onCode = open('99?99');
  act(() => camera.onUnavailable());
  const field = screen.getByRole('textbox');
  const submit = screen.getByRole('button', {name: 'Submit'});
  fireEvent.change(field, {target: {value: '1'}});
  fireEvent.click(submit);
  fireEvent.change(field, {target: {value: '1 2 3'}});
  fireEvent.click(submit);
  expect(onCode.mock.calls).toEqual([['123', true]]);
});

test("if the camera isn't allowed, a button opens the phone's settings", async () => {
  const openAppSettings = jest.spyOn(settings, 'openAppSettings').mockResolvedValue();
  open('9999');
  act(() => camera.onUnavailable(true));
  await act(async () => void fireEvent.click(screen.getByRole('button', {name: 'Open settings'})));
  expect(openAppSettings).toHaveBeenCalled();
  expect(onClose).toHaveBeenCalled();
});

test('the back button returns from the text field to the camera, then closes the sheet', () => {
  const subscribe = jest.spyOn(hardwareBackButton, 'subscribe');
  open('9999');
  const goBack = () => act(() => void subscribe.mock.lastCall?.[0]());
  fireEvent.click(screen.getByRole('button', {name: 'Enter code manually'}));
  screen.getByRole('textbox');
  goBack();
  expect(screen.queryByRole('textbox')).toBeNull();
  expect(onClose).not.toHaveBeenCalled();
  goBack();
  expect(onClose).toHaveBeenCalled();
});
