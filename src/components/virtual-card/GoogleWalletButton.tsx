import {StyleSheet, View} from 'react-native';
import {FlatButton} from '#/components/buttons/FlatButton';
import {Spinner} from '#/components/messages/Spinner';
import {translate} from '#/localisation/i18n';
import {colors, spacing} from '#/theme/theme';
import {type EmitEvent, openWallet} from './openWallet';

type GoogleWalletButtonProps = {
  /** Whether the wallet already contains the card. */
  isPreAuthCardTokenized: boolean;
  isPreAuthCardLoading: boolean;
  /** Adds the card to the wallet. */
  tokenizeVirtualCard?: () => void;
  emitEventAnalytics?: EmitEvent;
};

/** Adds a card to the phone's wallet. If the card is already there, opens the wallet. */
export function GoogleWalletButton({
  isPreAuthCardTokenized,
  isPreAuthCardLoading,
  tokenizeVirtualCard,
  emitEventAnalytics,
}: GoogleWalletButtonProps) {
  if (isPreAuthCardLoading) {
    return (
      <View style={styles.loading}>
        <Spinner size="large" />
      </View>
    );
  }
  const addToWallet = () => {
    emitEventAnalytics?.({name: 'PRE_AUTH_OTT_OPEN_WALLET'});
    tokenizeVirtualCard?.();
  };
  return (
    <FlatButton
      color={colors.onSurface}
      icon="wallet"
      onPress={isPreAuthCardTokenized ? () => openWallet(emitEventAnalytics) : addToWallet}
      text={translate(isPreAuthCardTokenized ? 'use_in_google_wallet' : 'add_to_google_wallet')}
    />
  );
}

const styles = StyleSheet.create({
  loading: {height: spacing.spacing6x, justifyContent: 'center'},
});
