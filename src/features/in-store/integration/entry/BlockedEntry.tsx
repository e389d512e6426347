import {useState} from 'react';
import {StyleSheet} from 'react-native';
import type {Icon} from '#/api/types/home';
import type {MerchantDetails} from '#/api/types/inStore';
import {NoticeActionBar} from '#/components/messages/NoticeActionBar';
import {ActionComponent} from '#/components/serverActions';
import {SmallModalContainer} from '#/components/sheets/SmallModalContainer';
import {spacing} from '#/theme/theme';
import {MerchantIcon} from '../../flow/MerchantDetailsContainer';

type BlockedEntryProps = {
  notice: NonNullable<MerchantDetails['blockEntryContainer']>;
  merchantIcon: Icon | null;
};

/**
 * Explains in a modal why the user can't buy at this merchant now. When the modal is closed, a notice
 * replaces it.
 */
export function BlockedEntry({
  notice: {title, description, action},
  merchantIcon,
}: BlockedEntryProps) {
  const [isModalShown, setIsModalShown] = useState(true);
  return (
    <>
      {!isModalShown && <NoticeActionBar action={action} subtitle={description} title={title} />}
      <ActionComponent action={action}>
        {onPress => (
          <SmallModalContainer
            confirmationLabel={action.label ?? ''}
            description={description}
            icon={<MerchantIcon icon={merchantIcon} style={styles.icon} />}
            isVisible={isModalShown}
            onCancel={() => setIsModalShown(false)}
            onConfirm={() => {
              setIsModalShown(false);
              onPress();
            }}
            title={title}
          />
        )}
      </ActionComponent>
    </>
  );
}

const styles = StyleSheet.create({
  icon: {width: 100, height: 100, borderRadius: spacing.spacing1x},
});
