/*
 * Lays out the card-managing page from top to bottom: heading, deposit banner, the list of
 * actions, and questions for the assistant. It holds no state and passes fixed texts down; what
 * depends on the card is decided inside the list of actions.
 */
import { StyleSheet } from 'react-native';
import { AskFenu } from '@/features/assistant/chat/components/AskFenu';
import { CardPageDepositBanner } from '@/features/card/addMoney/CardPageDepositBanner';
import { PageHeading } from '@/features/card/addMoney/PageHeading';
import { PageSection } from '@/features/card/addMoney/PageSection';
import { DD_CASH_ADVANCE_TEMPTATION } from '@/features/directDeposits/state/directDepositConstants';
import { directDepositsCopy } from '@/features/directDeposits/state/directDepositsCopy';
import { Routes } from '@/navigation/routes';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Divider } from '@/ui/tokens/Divider';
import { Spacing } from '@/ui/tokens/spacing';
import { CreditBuilderCardManageItems } from './CreditBuilderCardManageItems';
import { manageCopy, manageQuestions } from './manageCopy';

/**
 * TITLE is a plain text but DESCRIPTION is a function, which gets its amount in the render below.
 */
const { TITLE, DESCRIPTION } = directDepositsCopy.BANNER_MANAGE_CARD;

/** From here the holder gets to all that one does with a card. */
export default function ManageScreen() {
  // The banner is given this page's own route, so the two must change together if the page is ever
  // registered under another name.
  return (
    <ScreenTemplate hasCloseButton contentContainerStyle={styles.content}>
      <PageHeading title={manageCopy.MANAGE_CARD} text={manageCopy.CHANGE_SETTINGS} />
      <CardPageDepositBanner
        route={Routes.CreditBuilderCardManageScreen}
        title={TITLE}
        description={DESCRIPTION(DD_CASH_ADVANCE_TEMPTATION)}
      />
      <CreditBuilderCardManageItems />
      <Divider />
      <PageSection title={manageCopy.QUESTIONS}>
        <AskFenu hideLabel hasOutline items={manageQuestions} />
      </PageSection>
    </ScreenTemplate>
  );
}

/**
 * The space between the parts comes from this gap, so they need no margins of their own.
 */
const styles = StyleSheet.create({ content: { gap: Spacing.S, padding: Spacing.S } });
