import {StyleSheet} from 'react-native';
import {CenteredHeader} from '#/components/headers/CenteredHeader';
import {NavigationBack} from '#/components/headers/NavigationBack';

type BillPaymentModalHeaderProps = {title: string; goBack: () => void};

export function BillPaymentModalHeader({title, goBack}: BillPaymentModalHeaderProps) {
  return (
    <CenteredHeader
      childrenLeft={<NavigationBack onPress={goBack} />}
      containerStyles={styles.header}
      text={title}
    />
  );
}

const styles = StyleSheet.create({header: {alignSelf: 'stretch'}});
