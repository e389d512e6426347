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
  [
    'the button of a contact sends an invitation',
    false,
    true,
    'Invite',
    [{...contact, skipSms: false, country: 'US'}],
  ],
  [
    'the button of a contact who was invited before opens WhatsApp',
    true,
    true,
    'WhatsApp',
    [{...contact, skipSms: true, country: 'US'}],
  ],
  ['the button of a contact whom the back end excludes does nothing', true, false, 'Invite', []],
])('%s', (_, hasBeenReferred, isEligible, text, expected) => {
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
