/*
 * Lets the user search the known merchants and pick one for the screen that opened it. The opener
 * passes a callback in the route params, and a press hands the chosen merchant to it by way of
 * finish. The merchants come from the store; the search text lives in the list and narrows them
 * before they are grouped into sections.
 */
import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TRANSACTION_LIST_ITEM_HEIGHT } from '@/features/money/transactions/components/listMetrics';
import {
  TransactionListHeader,
  TransactionListSectionFooter,
} from '@/features/money/transactions/components/listParts';
import { StickyList } from '@/features/money/transactions/components/StickyList';
import { selectMerchants } from '@/features/money/transactions/state/selectors';
import { groupByFirstCharacter } from '@/features/money/transactions/transactionGroups';
import type { Merchant } from '@/features/money/transactions/transactionRecords';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { useAppSelector } from '@/state/hooks';
import { Touchable } from '@/ui/buttons/Touchable';
import { useFinishDrawer } from '@/ui/drawers/useFinishDrawer';
import { useLeaveUnless } from '@/ui/drawers/useLeaveUnless';
import { InputField } from '@/ui/fields/InputField';
import { ListItem } from '@/ui/lists/ListItem';
import TransactionIcon from '@/ui/pictures/TransactionIcon';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Text, TextSize } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { savingsCopy } from '../savingsCopy';

declare module '@/navigation/routes' {
  interface RouteParams {
    SelectMerchantModal: { onMerchantSelect: (merchant: Merchant) => void };
  }
}

/**
 * Both sides are put in upper case and the typed text is trimmed, so " bak " becomes "BAK" and
 * finds "Corner Bakery". A match may be anywhere in the name. Blank text is contained in every
 * name and so keeps the whole list. Grouping comes last and sees only the matches.
 */
export const filterMerchants = (merchants: readonly Merchant[], text: string) =>
  groupByFirstCharacter(
    merchants.filter(({ name }) => name.toUpperCase().includes(text.trim().toUpperCase())),
  );

/** Whose temptations cost a fine. */
export default function SelectMerchantModal({ route }: ScreenProps<'SelectMerchantModal'>) {
  // The params may be absent, hence the optional access here and in the call below. The hooks that
  // follow run in either case, which keeps their order the same on every render.
  const onMerchantSelect = route.params?.onMerchantSelect;
  useLeaveUnless(onMerchantSelect);
  // The callback is handed to finish instead of being called in the press handler, so the drawer
  // hook decides when it runs.
  const finish = useFinishDrawer();
  const merchants = useAppSelector(selectMerchants);
  return (
    <ScreenTemplate hasBackButton noScrollView title={savingsCopy.SAVING_SETTINGS}>
      <MerchantList merchants={merchants} onSelect={merchant => finish(() => onMerchantSelect?.(merchant))} />
    </ScreenTemplate>
  );
}

type ListProps = { merchants: readonly Merchant[]; onSelect: (merchant: Merchant) => void };

function MerchantList({ merchants, onSelect }: ListProps) {
  // Kept here rather than in the screen, so typing does not render the template around the list
  // again.
  const [text, setText] = useState('');
  // Filtering and grouping are repeated only when the merchants or the text change.
  const sections = useMemo(() => filterMerchants(merchants, text), [merchants, text]);
  return (
    <View style={styles.page}>
      <View style={styles.search}>
        <InputField label={savingsCopy.SEARCH_MERCHANTS} onChangeText={setText} returnKeyType="done" />
      </View>
      <StickyList
        data={sections}
        ItemTemplate={(merchant: Merchant) => <SelectItem merchant={merchant} onSelect={onSelect} />}
        SectionHeaderTemplate={({ section }) => <TransactionListHeader title={section.title} />}
        SectionFooterTemplate={TransactionListSectionFooter}
      />
    </View>
  );
}

/**
 * Gives back the whole merchant record; what to keep of it is up to the receiver.
 */
const SelectItem = ({ merchant, onSelect }: Pick<ListProps, 'onSelect'> & { merchant: Merchant }) => (
  <Touchable accessibilityRole="button" onPress={() => onSelect(merchant)}>
    <ListItem
      wrapperStyles={styles.row}
      Avatar={<TransactionIcon primarySrc={merchant.icon} />}
      Left={<Text size={TextSize.BODY}>{merchant.name}</Text>}
    />
  </Touchable>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  search: { padding: Spacing.S, backgroundColor: colors.white },
  row: { height: TRANSACTION_LIST_ITEM_HEIGHT, backgroundColor: colors.white },
});
