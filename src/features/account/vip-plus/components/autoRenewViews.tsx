import {StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {VipPlusDetails} from '#/api/types/vipPlus';
import {FlatButton} from '#/components/buttons/FlatButton';
import {TextButton} from '#/components/buttons/TextButton';
import {textStyles} from '#/components/text/textStyles';
import {navigate} from '#/core/navigation';
import {translate} from '#/localisation/i18n';
import {
  disableVipPlusSubscriptionAutoRenewAction,
  enableVipPlusSubscriptionAutoRenewAction,
} from '../actions';
import {getVipPlus} from '../selectors';

// Each of these views offers one change of the subscription. The back end decides which of them are shown.

type AutoRenewViewProps = {details: VipPlusDetails};

export function DisableAutoRenewView({details: {expiryDate, loanUuid}}: AutoRenewViewProps) {
  const {isLoading} = useSelector(getVipPlus);
  const dispatch = useDispatch();
  return (
    <View>
      <TextButton
        contentStyle={styles.link}
        disabled={isLoading}
        isGuarded
        loading={isLoading}
        onPress={() => dispatch(disableVipPlusSubscriptionAutoRenewAction(loanUuid))}
        style={styles.start}
        text={translate('vip_plus_subscription_cancel_label')}
      />
      <Text style={textStyles.body}>
        {translate('vip_plus_subscription_cancel_value')} {expiryDate.value}.
      </Text>
    </View>
  );
}

export function EnableAutoRenewView({details: {loanUuid}}: AutoRenewViewProps) {
  const {isLoading} = useSelector(getVipPlus);
  const dispatch = useDispatch();
  return (
    <FlatButton
      disabled={isLoading}
      isGuarded
      loading={isLoading}
      onPress={() => dispatch(enableVipPlusSubscriptionAutoRenewAction(loanUuid))}
      text={translate('vip_plus_subscription_renew_value')}
    />
  );
}

export function UpgradeToVipView() {
  return (
    <Text style={textStyles.body}>{translate('vip_plus_subscription_user_not_vip_label')}</Text>
  );
}

export function CreateNewVipPlusSubscriptionView() {
  return (
    <FlatButton
      onPress={() => navigate({routeName: 'VipPlusSubscribe'})}
      text={translate('vip_plus_subscription_renew_value')}
    />
  );
}

const styles = StyleSheet.create({start: {alignSelf: 'flex-start'}, link: {paddingHorizontal: 0}});
