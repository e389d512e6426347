import {StyleSheet} from 'react-native';
import {TextButton} from '#/components/buttons/TextButton';
import {translate} from '#/localisation/i18n';
import {suggestEmailAddress} from './validateEmailSpelling';

interface EmailSuggestionProps {
  emailAddress: string;
  onAccept: (emailAddress: string) => void;
}

/** Suggests the right spelling of a mistyped e-mail address. */
export function EmailSuggestion({emailAddress, onAccept}: EmailSuggestionProps) {
  const suggestion = suggestEmailAddress(emailAddress);
  return suggestion ? (
    <TextButton
      contentStyle={styles.button}
      onPress={() => onAccept(suggestion)}
      text={translate('email_suggestion', {0: suggestion})}
    />
  ) : null;
}

const styles = StyleSheet.create({button: {alignItems: 'flex-start', paddingHorizontal: 0}});
