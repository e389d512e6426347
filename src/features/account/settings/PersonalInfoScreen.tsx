import {useDispatch, useSelector} from 'react-redux';
import {MenuItem} from '#/components/account/MenuItem';
import {PlaceholderScreen} from '#/components/screens/PlaceholderScreen';
import {navigate} from '#/core/navigation';
import type {RootState} from '#/core/state';
import {useFailure} from '#/core/useIsFetching';
import {AddressType} from '#/features/addresses/entry/addressTypes';
import {translate} from '#/localisation/i18n';
import {getPersonalInfo} from '../personal-info/actions';
import {useCurrentPersonalInfo} from '../personal-info/useCurrentPersonalInfo';
import {MenuScreen} from './MenuScreen';

const ROW_HEIGHTS = [40, 40, 40, 40];

export function PersonalInfoScreen() {
  const profile = useSelector(({personalInfo}: RootState) => personalInfo.payload);
  const failure = useFailure('profile');
  const dispatch = useDispatch();
  useCurrentPersonalInfo();

  if (!profile) {
    return (
      <PlaceholderScreen
        failure={failure}
        heights={ROW_HEIGHTS}
        onRetry={() => dispatch(getPersonalInfo())}
      />
    );
  }
  const {displayName, email, emailVerified, phoneNumber} = profile;
  return (
    <MenuScreen>
      <MenuItem icon="account" text={displayName} />
      <MenuItem
        badgeText={emailVerified ? undefined : translate('personal_info_unverified')}
        hideCaret={!emailVerified}
        icon="mail"
        onPress={() => navigate({routeName: 'EmailEdit'})}
        text={email}
      />
      <MenuItem
        icon="mobile"
        onPress={() => navigate({routeName: 'PhoneEdit'})}
        text={phoneNumber}
      />
      <MenuItem
        hideDivider
        icon="location"
        onPress={() =>
          navigate({
            routeName: 'EditAddresses',
            params: {addressType: AddressType.PERSONAL_DETAILS},
          })
        }
        text={translate('my_addresses')}
      />
    </MenuScreen>
  );
}
