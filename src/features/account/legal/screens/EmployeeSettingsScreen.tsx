import {useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import {ActionButtons} from '#/components/buttons/ActionButtons';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {ScreenWithFooter} from '#/components/screens/ScreenWithFooter';
import {CopyTextComponent} from '#/components/text/CopyTextComponent';
import {textStyles} from '#/components/text/textStyles';
import {reportError} from '#/core/reportError';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {appUpdates, type FetchedUpdate} from '#/platform/appUpdates';
import {deviceInformation} from '#/platform/deviceInformation';
import {pushMessages} from '#/platform/pushMessages';
import {showAlert} from '#/platform/showAlert';
import {spacing} from '#/theme/theme';

const yesOrNo = (value: boolean) => (value ? 'Yes' : 'No');
const orNone = (value: string | null | undefined) => value || 'N/A';

const updateResultTexts: Record<FetchedUpdate, string> = {
  NEW: 'Fetched New Update',
  ROLLED_BACK: 'Rolled back to embedded',
  NONE: 'No new update',
};

const describeApp = () => [
  ['Native Application Version', deviceInformation.getVersion()],
  ['Native Build Version', deviceInformation.getBuildNumber()],
  ['Application Name', deviceInformation.getApplicationName()],
  ['Application ID', deviceInformation.getApplicationId()],
];

function describeUpdate() {
  const {current} = appUpdates;
  return [
    ['Updates Enabled', yesOrNo(current.isEnabled)],
    ['Update ID', orNone(current.updateId)],
    // The update service has a single channel, so this row and the next one show the same value.
    ['Release Channel', orNone(current.channel)],
    ['Channel', orNone(current.channel)],
    ['Runtime Version', orNone(current.runtimeVersion)],
    ['Is Emergency Launch', yesOrNo(current.isEmergencyLaunch)],
    ['Is Embedded Launch', yesOrNo(current.isEmbeddedLaunch)],
    ['Creation Time of Update', orNone(current.createdAt?.toISOString())],
  ];
}

/**
 * A screen for employees. It shows details for support and engineering, and a button that fetches app
 * updates.
 */
export function EmployeeSettingsScreen() {
  const uuid = useSelector(({bootstrap}: RootState) => bootstrap.payload?.user?.uuid ?? '');
  const [token, setToken] = useState('');
  const [isFetching, setIsFetching] = useState(false);

  useEffect(() => {
    // If push messages are off, there is no token to show.
    pushMessages.getToken().then(setToken, () => {});
  }, []);

  async function fetchUpdate() {
    setIsFetching(true);
    try {
      showAlert({title: updateResultTexts[await appUpdates.fetch()]});
    } catch (error) {
      reportError(error);
    } finally {
      setIsFetching(false);
    }
  }

  const facts = [
    [translate('employee_settings_uuid'), uuid],
    ['Firebase Token', token],
    ...describeApp(),
    ...describeUpdate(),
  ];
  return (
    <ScreenWithFooter
      footer={
        <ActionButtons
          disabled={isFetching}
          loading={isFetching}
          onPress={fetchUpdate}
          text={translate('ui_update')}
        />
      }
    >
      <View>
        {facts.map(([caption, text]) => (
          <View key={caption} style={styles.fact}>
            <Text style={textStyles.caption}>{caption}</Text>
            <CopyTextComponent accessibilityLabel={`${caption}: ${text}`} text={text} />
            <TavuDivider />
          </View>
        ))}
      </View>
    </ScreenWithFooter>
  );
}

const styles = StyleSheet.create({fact: {paddingTop: spacing.spacing1x}});
