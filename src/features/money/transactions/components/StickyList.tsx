/*
 * Flattens sections into one array of rows, since the recycling list underneath knows just a flat
 * list and the indices of its sticky rows. Each row remembers its section and its kind; the kind
 * decides which template draws it and which rows can be reused for one another. Headers and
 * footers take part when their templates are given.
 */
import { type ReactElement, useMemo } from 'react';
import type { ViewStyle } from 'react-native';
import { RecyclingList } from '@/ui/lists/RecyclingList';

type Section<Item> = { data: readonly Item[] };

type Props<Item, S extends Section<Item>> = {
  data: readonly S[];
  /**
   * `index` counts within the section, not within the whole list.
   */
  ItemTemplate: (item: Item, index: number, section: S) => ReactElement;
  SectionHeaderTemplate?: (props: { section: S }) => ReactElement;
  SectionFooterTemplate?: (props: { section: S }) => ReactElement;
  HeaderTemplate?: ReactElement;
  FooterTemplate?: ReactElement;
  EmptyListTemplate?: ReactElement;
  onEndReached?: () => void;
  onRefresh?: () => void;
  isRefreshing?: boolean;
  styles?: ViewStyle;
};

/**
 * Footers are rows of the list like the others, but their indices are not collected, so they
 * scroll away.
 */
type Row<Item, S> = { key: string; section: S } & (
  | { kind: 'header' | 'footer' }
  | { kind: 'item'; item: Item; index: number }
);

/** A list in sections, whose headers stay while their rows pass beneath them. Rows that leave are used again. */
export function StickyList<Item extends { id: string }, S extends Section<Item>>({
  data,
  ItemTemplate,
  SectionHeaderTemplate,
  SectionFooterTemplate,
  HeaderTemplate,
  FooterTemplate,
  EmptyListTemplate,
  onEndReached,
  onRefresh,
  isRefreshing = false,
  styles,
}: Props<Item, S>) {
  // The memo depends on whether templates exist, not on the templates themselves. Callers write
  // them inline, so they are new on each render and would have the rows rebuilt each time.
  const hasHeaders = Boolean(SectionHeaderTemplate);
  const hasFooters = Boolean(SectionFooterTemplate);
  const { rows, headers } = useMemo(() => {
    const rows: Row<Item, S>[] = [];
    const headers: number[] = [];
    data.forEach((section, position) => {
      // Must come before the header is pushed, while the length is still the header's index. Two
      // sections of 2 and 1 items, with headers and footers, give 7 rows and the headers [0, 4].
      if (hasHeaders) headers.push(rows.length);
      if (hasHeaders) rows.push({ kind: 'header', key: `header ${position}`, section });
      section.data.forEach((item, index) => {
        // Item ids have to be unique across all sections, as the section is not part of the key.
        rows.push({ kind: 'item', key: item.id, section, item, index });
      });
      if (hasFooters) rows.push({ kind: 'footer', key: `footer ${position}`, section });
    });
    return { rows, headers };
  }, [data, hasHeaders, hasFooters]);

  return (
    <RecyclingList
      tabIndex={0} // the arrow keys scroll it, also where no row can be pressed
      data={rows}
      keyExtractor={({ key }) => key}
      getItemType={({ kind }) => kind}
      renderItem={({ item: row }) => {
        // Templates are called as plain functions, not mounted as components, so hooks belong in
        // the components they return.
        if (row.kind === 'item') return ItemTemplate(row.item, row.index, row.section);
        const Template = row.kind === 'header' ? SectionHeaderTemplate : SectionFooterTemplate;
        return Template?.({ section: row.section }) ?? null;
      }}
      stickyHeaderIndices={headers}
      ListHeaderComponent={HeaderTemplate}
      ListFooterComponent={FooterTemplate}
      ListEmptyComponent={EmptyListTemplate}
      onEndReached={onEndReached}
      onRefresh={onRefresh}
      refreshing={isRefreshing}
      showsVerticalScrollIndicator={false}
      style={styles}
    />
  );
}
