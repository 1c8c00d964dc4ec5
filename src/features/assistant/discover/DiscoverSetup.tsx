/*
 * Lists the setup categories that the user hasn't completed, one card each, with quick replies
 * that lead into the chat. The categories come from a fixed list in the app, filtered by the flags
 * in the discover slice. The highest advance for the user's locale comes from another selector and
 * governs both the log event and the pictures in the cards.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RenderEvents } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { selectLocaleMax } from '@/features/advances/salaryAdvance/salaryAdvanceSelectors';
import { Routes } from '@/navigation/routes';
import { useAppSelector } from '@/state/hooks';
import { Card } from '@/ui/cards/Card';
import { GenericListHeader } from '@/ui/lists/GenericListHeader';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextWeight } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { useOnChange } from '@/utils/hooks';
import { selectUnsetupDiscoverCategories } from './discoverSelectors';
import { GenericDiscoverQuickReply } from './GenericDiscoverQuickReply';

/** What the user has still to set up, each in a card that leads into the chat. */
export function DiscoverSetup() {
  // A flag that is false or absent counts as not set up, so before the page's data arrive every
  // category of the fixed list is here.
  const items = useAppSelector(selectUnsetupDiscoverCategories);
  const maxPossibleAmount = useAppSelector(selectLocaleMax);
  // Nothing is logged while the amount is null or zero. The amount is the effect's only
  // dependency, so other renders don't log it again.
  useOnChange(() => {
    if (!maxPossibleAmount) return;
    logEvent({
      route: Routes.PlusResubscribeUpsell,
      component: 'screen',
      renderEvent: RenderEvents.RENDERED,
      extra: { maxPossibleAmount },
    });
  }, [maxPossibleAmount]);

  // Keyed by the id of the setup category. An id without an entry, such as `budget`, gives
  // undefined and its card simply has no picture.
  const pictures: Record<string, ReactNode> = {
    wallet: <WalletPicture />,
    fenuPlus: <PlusPicture amount={maxPossibleAmount} />,
  };
  // An entry without a title or a list gets no card. The amount is turned into a boolean before it
  // guards the picture, because a bare 0 would itself be rendered, and React Native rejects a
  // number outside a text element.
  return items.map(
    ({ id, title, list }) =>
      title &&
      list && (
        <Card key={id}>
          <GenericListHeader title={title} />
          {Boolean(maxPossibleAmount) && pictures[id]}
          {list.map(item => (
            <GenericDiscoverQuickReply key={item.id} item={item} />
          ))}
        </Card>
      ),
  );
}

const WalletPicture = () => (
  <View style={styles.wallet}>
    <Image name={ImageName.PIGGY_BANK} width={80} height={80} />
    <Text centered hasRichText lineHeight={20}>
      **Stash some cash** - automatically! Fenu will work out how much you can afford to put away, then move
      it for you.
    </Text>
  </View>
);

/**
 * The amount goes into the text as it is, so the caller must hold the picture back until there is
 * one. Each line also serves as its own key, so no two lines may be the same.
 */
const PlusPicture = ({ amount }: { amount?: number | string | null }) => (
  <View style={styles.plus}>
    {[
      '★ Daily cashback',
      '★ Credit score coaching',
      '★ Savings goals & stashtips',
      `★ <user_currency>${amount} cash advances`,
    ].map(line => (
      <Text key={line} centered hasRichText weight={TextWeight.MEDIUM} color={colors.white}>
        {line}
      </Text>
    ))}
    <Header size={22} weight={HeaderWeight.BLACK} color={colors.white} style={styles.logo}>
      Plus.
    </Header>
  </View>
);

/**
 * The logo is positioned absolutely and takes no room in the layout. The bottom padding of 44
 * keeps the last line from running into it.
 */
const styles = StyleSheet.create({
  wallet: { alignItems: 'center', gap: Spacing.XXS, paddingHorizontal: Spacing.M },
  plus: {
    gap: Spacing.XXS,
    marginHorizontal: Spacing.S,
    padding: Spacing.M,
    paddingBottom: 44,
    borderRadius: Radii.L,
    backgroundColor: rebrandColors.blue,
  },
  logo: { position: 'absolute', right: Spacing.XS, bottom: Spacing.XXS },
});
