import {useDispatch, useSelector} from 'react-redux';
import {navigate} from '#/core/navigation';
import {getContacts} from '../actions';
import {getHasReferralsV2} from '../selectors';
import {ContactAccess} from './ContactAccess';

export function ContactPermissionScreen() {
  const nextRouteName = useSelector(getHasReferralsV2) ? 'ReferralsV2' : 'Referrals';
  const dispatch = useDispatch();
  return (
    <ContactAccess
      onDecline={() => navigate({routeName: 'Account'})}
      openList={() => navigate({routeName: nextRouteName})}
      readContacts={() => dispatch(getContacts({firstContactsFetch: true, nextRouteName}))}
    />
  );
}
