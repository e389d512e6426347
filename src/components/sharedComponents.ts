import {AccountInfo} from '#/components/account/AccountInfo';
import {MenuItem} from '#/components/account/MenuItem';
import {FlatButton} from '#/components/buttons/FlatButton';
import {FlatButtonOnAccent} from '#/components/buttons/FlatButtonOnAccent';
import {FlatButtonSmall} from '#/components/buttons/FlatButtonSmall';
import {MultiplatformPressable} from '#/components/buttons/MultiplatformPressable';
import {OutlinedButton} from '#/components/buttons/OutlinedButton';
import {OutlinedButtonPrimary} from '#/components/buttons/OutlinedButtonPrimary';
import {RoundedButton} from '#/components/buttons/RoundedButton';
import {SupportButton} from '#/components/buttons/SupportButton';
import {TextButton} from '#/components/buttons/TextButton';
import {TouchableText} from '#/components/buttons/TouchableText';
import {IdentIconStandalone} from '#/components/cards/IdentIconStandalone';
import {TavuDivider} from '#/components/cards/TavuDivider';
import {BillBreakdown} from '#/components/checkout/BillBreakdown';
import {CurrencyInput} from '#/components/fields/CurrencyInput';
import {Input} from '#/components/fields/Input';
import {NavigationBack} from '#/components/headers/NavigationBack';
import {NavigationModalBack} from '#/components/headers/NavigationModalBack';
import {NavigationTabIcon} from '#/components/headers/NavigationTabIcon';
import {StackNavigatorClose} from '#/components/headers/StackNavigatorClose';
import {ConfirmedScreen} from '#/components/messages/ConfirmedScreen';
import {ErrorScreen} from '#/components/messages/ErrorScreen';
import {FullScreenMessage} from '#/components/messages/FullScreenMessage';
import {LoadingView} from '#/components/messages/LoadingView';
import {TwoSectionScreen} from '#/components/messages/TwoSectionScreen';
import {Entry} from '#/components/pin/Entry';
import {ForgotEntry} from '#/components/pin/ForgotEntry';
import {NumberEntry} from '#/components/pin/NumberEntry';
import {CopyTextComponent} from '#/components/text/CopyTextComponent';
import {ErrorLabel} from '#/components/text/ErrorLabel';
import {Label} from '#/components/text/Label';
import {TextIcon} from '#/components/text/TextIcon';
import {TavuWebView} from '#/components/web/TavuWebView';

/** Gathers shared components in one object, for screens that use several of them. No screen uses it yet. */
const sharedComponents = {
  AccountInfo,
  BillBreakdown,
  ConfirmedScreen,
  CopyTextComponent,
  CurrencyInput,
  Divider: TavuDivider,
  Entry,
  ForgotEntry,
  ErrorLabel,
  ErrorScreen,
  FullScreenMessage,
  IdentIconStandalone,
  LoadingView,
  Input,
  Label,
  MenuItem,
  MultiplatformPressable,
  NavigationBack,
  NavigationModalBack,
  NavigationTabIcon,
  TavuWebView,
  NumberEntry,
  OutlinedButton,
  OutlinedButtonPrimary,
  RoundedButton,
  StackNavigatorClose,
  SupportButton,
  TextButton,
  TextIcon,
  TouchableText,
  TwoSectionScreen,
  UnelevatedButton: FlatButton,
  UnelevatedButtonOnAccent: FlatButtonOnAccent,
  UnelevatedButtonSmall: FlatButtonSmall,
} as const;

export default sharedComponents;
