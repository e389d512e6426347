import {StyleSheet} from 'react-native';
import {TextButton} from '#/components/buttons/TextButton';
import {translate} from '#/localisation/i18n';
import {suggestEmailAddress} from './validateEmailSpelling';

interface EmailSuggestionProps {
  emailAddress: string;
  onAccept: (emailAddress: string) => void;
}

/** Offers the e-mail address that somebody meant who has misspelt it. */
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
