/**
 * Many of the kit's components in one place, for screens that take several. The kit itself imports
 * the single files.
 */
export {AccountInfo} from './AccountInfo';
export {BillBreakdown} from './BillBreakdown';
export {ConfirmedScreen} from './ConfirmedScreen';
export {CopyTextComponent} from './CopyTextComponent';
export {CurrencyInput} from './CurrencyInput';
export {Entry} from './Entry';
export {ErrorLabel} from './ErrorLabel';
export {ErrorScreen} from './ErrorScreen';
export {FlatButton as UnelevatedButton} from './FlatButton';
export {FlatButtonOnAccent as UnelevatedButtonOnAccent} from './FlatButtonOnAccent';
export {FlatButtonSmall as UnelevatedButtonSmall} from './FlatButtonSmall';
export {ForgotEntry} from './ForgotEntry';
export {FullScreenMessage} from './FullScreenMessage';
export {IdentIconStandalone} from './IdentIconStandalone';
export {Input} from './Input';
export {Label} from './Label';
export {LoadingView} from './LoadingView';
export {MenuItem} from './MenuItem';
export {MultiplatformPressable} from './MultiplatformPressable';
export {NavigationBack} from './NavigationBack';
export {NavigationModalBack} from './NavigationModalBack';
export {NavigationTabIcon} from './NavigationTabIcon';
export {NumberEntry} from './NumberEntry';
export {OutlinedButton} from './OutlinedButton';
export {OutlinedButtonPrimary} from './OutlinedButtonPrimary';
export {RoundedButton} from './RoundedButton';
export {StackNavigatorClose} from './StackNavigatorClose';
export {SupportButton} from './SupportButton';
export {TavuDivider as Divider} from './TavuDivider';
export {TavuWebView} from './TavuWebView';
export {TextButton} from './TextButton';
export {TextIcon} from './TextIcon';
export {TouchableText} from './TouchableText';
export {TwoSectionScreen} from './TwoSectionScreen';
