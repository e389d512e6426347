import {fireEvent, render, screen} from '@testing-library/react';
import type {ReferralContactRecord} from '#/api/types/referrals';
import {ReferralContact} from './ReferralContact';

const contact: ReferralContactRecord = {
  phoneNumber: '+1 555 000 1111',
  title: 'Ana',
  label: '',
  phoneNumberLabel: '',
  canSendReminder: false,
  isEligible: true,
  wasReferred: false,
};

test.each([
  ['was not invited', false, true, 'Invite', [{...contact, skipSms: false, country: 'US'}]],
  ['was invited', true, true, 'WhatsApp', [{...contact, skipSms: true, country: 'US'}]],
  ['the back end excludes', true, false, 'Invite', []],
])('the button of a contact that %s', (_, hasBeenReferred, isEligible, text, expected) => {
  const updateReferral = jest.fn();
  render(
    <ReferralContact
      contact={{...contact, isEligible}}
      hasBeenReferred={hasBeenReferred}
      updateReferral={updateReferral}
    />,
  );
  fireEvent.click(screen.getByRole('button', {name: text}));
  expect(updateReferral.mock.calls.flat()).toEqual(expected);
});
