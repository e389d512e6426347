import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {Grid} from '#/components/cards/Grid';
import {GridItem} from '#/components/cards/GridItem';
import {LoadingOverlay} from '#/components/messages/LoadingOverlay';
import {textStyles} from '#/components/text/textStyles';
import type {RootState} from '#/core/state';
import {translate} from '#/localisation/i18n';
import {spacing} from '#/theme/theme';
import {updateAppTheme} from '../actions';
import {AccountPart} from '../components/AccountPart';
import {AccountScreenSectionTitle} from '../components/AccountScreenSectionTitle';
import {AppThemeSquare} from './AppThemeSquare';

/** The themes that the user can select. */
export function CustomizeAppScreen() {
  const {details, isLoading} = useSelector(({account}: RootState) => account);
  const activeUuid = useSelector(({bootstrap}: RootState) => bootstrap.payload?.appTheme?.uuid);
  const dispatch = useDispatch();

  return (
    <AccountPart part={details?.appThemes} record="accountDetails">
      {themes => (
        <LoadingOverlay isShown={isLoading} text={translate('account_customize_theme_loading')}>
          <ScrollView contentContainerStyle={styles.content}>
            <View>
              <AccountScreenSectionTitle title={translate('account_customize_theme_select')} />
              <Text style={textStyles.body}>
                {translate('account_customize_theme_select_explanation')}
              </Text>
            </View>
            <Grid>
              {themes.map(theme => (
                <GridItem key={theme.uuid} splits="50%">
                  <AppThemeSquare
                    isActive={theme.uuid === activeUuid}
                    onPress={uuid => dispatch(updateAppTheme(uuid))}
                    theme={theme}
                  />
                </GridItem>
              ))}
            </Grid>
          </ScrollView>
        </LoadingOverlay>
      )}
    </AccountPart>
  );
}

const styles = StyleSheet.create({
  content: {gap: spacing.spacing2x, padding: spacing.gutter},
});
