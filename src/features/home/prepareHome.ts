import {BadgeFrame} from '#/components/badges/BadgeFrame';
import {GradientBadge} from '#/components/badges/GradientBadge';
import {CardIcon} from '#/components/cards/CardIcon';
import {DueInTimerContainer} from '#/components/cards/DueInTimerContainer';
import {ElevatedContainer} from '#/components/cards/ElevatedContainer';
import {Grid} from '#/components/cards/Grid';
import {NoticeCard} from '#/components/cards/NoticeCard';
import {RemoteImage} from '#/components/cards/RemoteImage';
import {ScrollGradientContainer} from '#/components/headers/ScrollGradientContainer';
import {ScrollGradientTopHeaderWithCreditLimit} from '#/components/headers/ScrollGradientTopHeaderWithCreditLimit';
import {TavuLinearGreadient} from '#/components/headers/TavuLinearGreadient';
import {FadingPlaceholder} from '#/components/messages/FadingPlaceholder';
import {TavuToastMessage} from '#/components/messages/TavuToastMessage';
import {ViewWithToast} from '#/components/messages/ViewWithToast';
import {CardLabel} from '#/components/products/CardLabel';
import {CardPressable} from '#/components/products/CardPressable';
import {CardSectionDivider} from '#/components/products/CardSectionDivider';
import {IconTile} from '#/components/products/IconTile';
import {SubheaderCard} from '#/components/products/SubheaderCard';
import {TextWithSubtext} from '#/components/text/TextWithSubtext';
import {afterPaint} from '#/platform/afterPaint';
import {Picture} from '#/platform/Picture';
import {HomeFrame} from './components/HomeFrame';
import {HomeScreenBellIcon} from './components/HomeHeaderIcons';
import {AppSections} from './components/sections/AppSections';
import {CardBanner} from './components/sections/CardBanner';
import {CardGridSection} from './components/sections/CardGridSection';
import {CardMainSection} from './components/sections/CardMainSection';
import {CardPill} from './components/sections/CardPill';
import {CardSnapCarousel} from './components/sections/CardSnapCarousel';
import {FastBackgroundImage} from './components/sections/FastBackgroundImage';
import {Pager} from './components/sections/Pager';
import {CashWithdrawal} from './components/subheader/CashWithdrawal';
import {HomeEntryBar} from './components/subheader/HomeEntryBar';
import {HomeScreenSubheader} from './components/subheader/HomeScreenSubheader';
import {ViewSwitch} from './components/subheader/ViewSwitch';
import {WithdrawalCard} from './components/subheader/WithdrawalCard';
import {HomeScreen} from './screens/HomeScreen';

/** What the home screen shows first. Using a module's export for the first time runs the module. */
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
 * Runs the home screen's modules one by one, so that they don't all run when it opens. It has no
 * other effect, so it can be called early and more than once.
 */
export async function prepareHome() {
  for (const run of parts) {
    await afterPaint();
    run();
  }
}
