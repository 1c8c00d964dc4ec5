/*
 * Draws a message that is a list of rows, each with a picture, texts and buttons. The list hands
 * every item to the row component, which can also be used by itself. A press on a button goes
 * through the store, as an action that opens its web page.
 */
import { StyleSheet, View } from 'react-native';
import { openWebviewURL } from '@/features/notifications/webview';
import { useAppDispatch } from '@/state/hooks';
import { SecondaryAccessoryButton } from '@/ui/buttons/Button';
import { ListItem } from '@/ui/lists/ListItem';
import { ImageRemote } from '@/ui/pictures/ImageLocal';
import { Text, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import type { ChatButtonRecord, ChatCarouselItem } from '../../chatMessage';

/**
 * The item's `photoUrl` reaches the row as `imageSrc`; only the fields named here are passed on.
 */
export const ListMessage = ({ list }: { list: readonly ChatCarouselItem[] }) => (
  <View style={styles.list}>
    {list.map(({ title, subtitle, photoUrl, buttons }, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: two rows may read the same
      <ListMessageItem key={index} {...{ title, subtitle, buttons }} imageSrc={photoUrl} />
    ))}
  </View>
);

/**
 * `buttons` is required, so a row without them gets an empty array.
 */
type ItemProps = Pick<ChatCarouselItem, 'title' | 'subtitle'> & {
  imageSrc?: string;
  buttons: readonly ChatButtonRecord[];
};

/** A row whose buttons open web pages. */
export function ListMessageItem({ title, subtitle, imageSrc, buttons }: ItemProps) {
  const dispatch = useAppDispatch();
  // Without buttons the right side is undefined rather than an empty view. A button that has no
  // url is still drawn, but pressing it does nothing. An empty subtitle becomes false, since React
  // Native takes no bare text inside a View.
  return (
    <ListItem
      wrapperStyles={styles.item}
      Left={
        <View style={styles.left}>
          {imageSrc && <ImageRemote src={imageSrc} style={styles.picture} />}
          <View style={styles.texts}>
            <Text weight={TextWeight.BOLD}>{title}</Text>
            {Boolean(subtitle) && <Text color={colors.darkGrey}>{subtitle}</Text>}
          </View>
        </View>
      }
      Right={
        buttons.length > 0 ? (
          <View style={styles.buttons}>
            {buttons.map(({ text, url }, index) => (
              <SecondaryAccessoryButton
                // biome-ignore lint/suspicious/noArrayIndexKey: two buttons may read the same
                key={index}
                label={text}
                onPress={() => void (url && dispatch(openWebviewURL({ url })))}
                style={styles.button}
              />
            ))}
          </View>
        ) : undefined
      }
    />
  );
}

/**
 * React Native doesn't shrink views by default: `flexShrink` lets long texts wrap beside the
 * picture instead of running out of the row.
 */
const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', paddingVertical: 4 },
  item: { minWidth: 220 },
  left: { flexDirection: 'row', alignItems: 'center' },
  picture: { marginRight: 10, borderRadius: 8 },
  texts: { flexShrink: 1, alignItems: 'flex-start' },
  buttons: { maxWidth: 100 },
  button: { marginLeft: 10, paddingHorizontal: 0, backgroundColor: 'transparent' },
});
