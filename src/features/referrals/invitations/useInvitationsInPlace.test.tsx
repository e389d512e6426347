import {act, screen} from '@testing-library/react';
import {useSelector} from 'react-redux';
import type {ReferralsV2ProgramInfo, SentInvitation} from '#/api/types/referrals';
import {navigate, navigateBack} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {gotBootstrapResponse} from '#/session/bootstrap/actions';
import {renderRoutes} from '#/testing/renderRoutes';
import {createStore} from '#/testing/store';
import {setReferralsV2ProgramInfo} from '../actions';
import {SentInvitations} from '../contacts/SentInvitations';
import {ReferralsInvitationsScreen} from './ReferralsInvitationsScreen';

const invitation = (name: string, phoneNumber: string): SentInvitation => ({
  name,
  phoneNumber,
  nextStep: 'SIGNUP',
  statusText: 'No account yet',
});

const programme = (...sentInvitations: SentInvitation[]) =>
  ({
    referralsScreenDetails: {
      sentInvitationsContainer: {containerHeader: 'Invitations', sentInvitations},
    },
  }) as ReferralsV2ProgramInfo;

function SomeInvitations() {
  const programInfo = useSelector(({referral}: RootState) => referral.programInfoV2);
  return (
    <SentInvitations container={programInfo?.referralsScreenDetails.sentInvitationsContainer} />
  );
}

const readRows = () =>
  screen
    .queryAllByRole('button')
    .map(button => button.parentElement?.textContent?.replace('No account yet', ' '));

test.each([
  ['some', SomeInvitations, ['IKIker Remind', 'EVEva Remind']],
  ['all', ReferralsInvitationsScreen, ['IKIker Remind', 'ANAna Reminded', 'EVEva Remind']],
])(
  'the list of %s invitations keeps its order until the user returns to the screen',
  (_, List, orderOnReturn) => {
    const [ana, eva, iker] = [
      invitation('Ana', '5598761234'),
      invitation('Eva', '5598764321'),
      invitation('Iker', '5511112222'),
    ] as const;
    const store = createStore();
    store.dispatch(gotBootstrapResponse({userProfile: {hasReferralsV2: true}} as never));
    const update = (...all: SentInvitation[]) =>
      act(() => void store.dispatch(setReferralsV2ProgramInfo(programme(...all))));
    update(ana, eva);
    renderRoutes(store, [{name: 'ReferralsV2', getComponent: () => List}, {name: 'Home'}]);
    expect(readRows()).toEqual(['ANAna Remind', 'EVEva Remind']);

    update(iker, {...ana, phoneNumber: ''}, {...eva, statusText: 'Signed up'});
    expect(readRows()).toEqual(['ANAna Reminded', 'EVEvaSigned upRemind']);
    // The user has also invited Ana's other number.
    update({...ana, phoneNumber: ''}, {...ana, phoneNumber: '5598760000'}, eva);
    expect(readRows()[0]).toBe('ANAna Reminded');
    // The user has reminded both numbers.
    update({...ana, phoneNumber: ''}, {...ana, phoneNumber: ''}, eva);
    expect(readRows()[0]).toBe('ANAna Reminded');
    // A friend with another name hasn't been reminded.
    update(iker, {...ana, phoneNumber: ''}, {...eva, name: 'Evita'});
    expect(readRows()[1]).toBe('EVEva Remind');
    update(iker, {...ana, phoneNumber: ''}, eva);

    act(() => void navigate({routeName: 'Home'} as never));
    act(() => void navigateBack());
    expect(readRows()).toEqual(orderOnReturn);
    // Ana can be reminded again.
    update(iker, ana, eva);
    expect(readRows()).not.toContain('ANAna Reminded');
  },
);
