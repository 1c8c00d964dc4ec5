/*
 * Builds the headers of the drilldown pages from one shared row that fades in. The exported
 * variants differ in what they put into the row's slots: an avatar and an amount of money, an
 * avatar and a plain count, or no avatar at all. Title, subtitle, date and total go through to the
 * shared row, which draws the optional ones just where they are given.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { Moving } from '@/ui/animation/Moving';
import { ListItem } from '@/ui/lists/ListItem';
import TransactionIcon from '@/ui/pictures/TransactionIcon';
import { Currency } from '@/ui/text/Currency';
import { getHeadingFontFamily, Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { AnimationDurations } from '@/ui/tokens/durations';
import { CategoryIcon } from './CategoryIcon';

type Props = {
  title: string;
  subtitle?: string;
  date?: string;
  /**
   * Money, except in `HistoryHeader`, which takes it out of the props before passing them on: the
   * shared row would otherwise draw the count as an amount.
   */
  total?: number;
  /** What stands before the amount: a minus where it belongs (`true`), or any text. */
  prefix?: boolean | ((amount: number) => string);
};
type PropsWithAvatar = Props & { icon?: string; categoryId?: string; AvatarIcon?: ComponentType };

/** Says whose transactions a page lists, and what they come to. */
export const DrilldownHeader = ({ icon, categoryId, AvatarIcon, ...texts }: PropsWithAvatar) => (
  <HeaderRow Avatar={<Avatar {...{ icon, categoryId, AvatarIcon }} />} {...texts} />
);

/** Its total is a number of transactions. */
export const HistoryHeader = ({ icon, categoryId, total, ...texts }: Omit<PropsWithAvatar, 'AvatarIcon'>) => (
  <HeaderRow
    Avatar={<Avatar icon={icon} categoryId={categoryId} />}
    Right={<Text size={TextSize.HEADLINE}>{total}</Text>}
    {...texts}
  />
);

export const MerchantsHeader = (props: Props) => <HeaderRow {...props} />;

/**
 * The first that is given wins: a component of the page's own, then the picture at `icon`, then
 * the category's icon. An empty `icon` counts as none and falls through to the category.
 */
function Avatar({
  icon,
  categoryId,
  AvatarIcon,
}: Pick<PropsWithAvatar, 'icon' | 'categoryId' | 'AvatarIcon'>) {
  if (AvatarIcon) return <AvatarIcon />;
  return icon ? <TransactionIcon primarySrc={icon} /> : <CategoryIcon categoryId={categoryId} size={50} />;
}

/**
 * `slots` holds what is left after the texts, `Avatar` and `Right`, and goes to the list item as
 * it is. The total is compared with undefined rather than tested for truth, so a total of 0 is
 * still drawn as an amount, while an absent one leaves the title alone on its line.
 */
const HeaderRow = ({
  title,
  subtitle,
  date,
  total,
  prefix,
  ...slots
}: Props & Pick<React.ComponentProps<typeof ListItem>, 'Avatar' | 'Right'>) => (
  <Moving motion="fadeInUp" duration={AnimationDurations.normal} style={styles.header}>
    <ListItem
      {...slots}
      Left={
        <>
          <View style={styles.line}>
            <Header
              uppercase
              numberOfLines={1}
              size={TextSize.HEADLINE}
              weight={HeaderWeight.MEDIUM}
              style={styles.title}
            >
              {title}
            </Header>
            {total !== undefined && (
              <Currency
                showZeros
                amount={total}
                prefix={prefix}
                size={TextSize.HEADLINE}
                currencyStyles={{ fontFamily: getHeadingFontFamily(HeaderWeight.BOLD) }}
              />
            )}
          </View>
          {subtitle && <Text numberOfLines={1}>{subtitle}</Text>}
          {date && <Text color={rebrandColors.grey}>{date}</Text>}
        </>
      }
    />
  </Moving>
);

/**
 * `title` takes the free width, which pushes the amount to the far edge and cuts a long title
 * before it. The `zIndex` keeps the header above siblings that are drawn after it.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: colors.white, zIndex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, marginRight: 8 },
});
