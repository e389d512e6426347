import {BadgeFrame} from '#/components/badges/BadgeFrame';
import {GradientBadge} from '#/components/badges/GradientBadge';
import {CardIcon} from '#/components/cards/CardIcon';
import {DueInTimerContainer} from '#/components/cards/DueInTimerContainer';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {Grid} from '#/components/cards/Grid';
import {RemoteImage} from '#/components/cards/RemoteImage';
import {ScrollGradientContainer} from '#/components/headers/ScrollGradientContainer';
import {ScrollGradientTopHeaderWithCreditLimit} from '#/components/headers/ScrollGradientTopHeaderWithCreditLimit';
import {TavuLinearGreadient} from '#/components/headers/TavuLinearGreadient';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {TavuToastMessage} from '#/components/messages/TavuToastMessage';
import {ViewWithToast} from '#/components/messages/ViewWithToast';
import {TextWithSubtext} from '#/components/text/TextWithSubtext';
import {afterPaint} from '#/platform/afterPaint';
import {Picture} from '#/platform/Picture';
import {CardBanner} from './components/cards/CardBanner';
import {CardLabel} from './components/cards/CardLabel';
import {CardPill} from './components/cards/CardPill';
import {CardPressable} from './components/cards/CardPressable';
import {FastBackgroundImage} from './components/cards/FastBackgroundImage';
import {IconTile} from './components/cards/IconTile';
import {HomeFrame} from './components/HomeFrame';
import {HomeScreenBellIcon} from './components/HomeHeaderIcons';
import {AppSections} from './components/sections/AppSections';
import {CardGridSection} from './components/sections/CardGridSection';
import {CardMainSection} from './components/sections/CardMainSection';
import {CardSectionDivider} from './components/sections/CardSectionDivider';
import {CardSnapCarousel} from './components/sections/CardSnapCarousel';
import {Pager} from './components/sections/Pager';
import {CashWithdrawal} from './components/subheader/CashWithdrawal';
import {HomeEntryBar} from './components/subheader/HomeEntryBar';
import {HomeScreenSubheader} from './components/subheader/HomeScreenSubheader';
import {NoticeCard} from './components/subheader/NoticeCard';
import {SubheaderCard} from './components/subheader/SubheaderCard';
import {ViewSwitch} from './components/subheader/ViewSwitch';
import {WithdrawalCard} from './components/subheader/WithdrawalCard';
import {HomeScreen} from './screens/HomeScreen';

/** What the home screen shows first. A module runs when its export is first asked for. */
const parts = [
  () => [HomeScreen, ViewWithToast, TavuToastMessage],
  () => [HomeFrame, HomeScreenBellIcon, ScrollGradientContainer],
  () => [ScrollGradientTopHeaderWithCreditLimit, TavuLinearGreadient, DueInTimerContainer],
  () => [HomeScreenSubheader, HomeEntryBar, ViewSwitch],
  () => [NoticeCard, ElevatedContainer, TextWithSubtext],
  () => [WithdrawalCard, CashWithdrawal, SubheaderCard],
  () => [AppSections, CardMainSection, CardSectionDivider],
  () => [CardGridSection, Grid, CardPressable, IconTile],
  () => [RemoteImage, CardIcon, FadingPlaceholder],
  () => [Picture],
  () => [CardSnapCarousel, Pager, CardPill],
  () => [GradientBadge, BadgeFrame],
  () => [CardBanner, CardLabel, FastBackgroundImage],
];

/**
 * Runs the home screen's modules one after the other, so that they needn't all run at once when it
 * opens. Nothing else happens: it may be called early, and more than once.
 */
export async function prepareHome() {
  for (const run of parts) {
    await afterPaint();
    run();
  }
}
