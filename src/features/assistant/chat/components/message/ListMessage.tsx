/*
 * Draws the items of a list message as rows, with a picture and texts on the left and buttons on
 * the right. The colour of the texts is worked out once from the speaker and the theme and handed
 * to each row. A press on a button leaves the component as a dispatched action that carries the
 * button's address.
 */
import { StyleSheet, View } from 'react-native';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch } from '@/state/hooks';
import { SecondaryAccessoryButton } from '@/ui/buttons/Button';
import { ListItem } from '@/ui/lists/ListItem';
import { ImageRemote } from '@/ui/pictures/ImageLocal';
import { Text, TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import type { ChatButtonRecord, ChatCarouselItem } from '../../chatMessage';
import { getMessageSideStyles } from '../../messageHelpers';
import type { ChatMessageProps } from './messageProps';

export function ListMessage({
  list,
  user,
  chatTheme,
}: Pick<ChatMessageProps, 'list' | 'user' | 'chatTheme'>) {
  // May be undefined. The row then falls back to black, as a default value in the parameters
  // stands in for undefined.
  const { color } = getMessageSideStyles(user, chatTheme);
  return (
    <View style={styles.list}>
      {list.map(({ title, subtitle, photoUrl, buttons }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: two rows may read the same
        <ListMessageItem key={index} {...{ title, subtitle, buttons, color }} imageSrc={photoUrl} />
      ))}
    </View>
  );
}

type ItemProps = Pick<ChatCarouselItem, 'title' | 'subtitle'> & {
  imageSrc?: string | null;
  /** Of the texts, where the theme has one. */
  color?: string;
  /**
   * Empty for a row without buttons, which then passes no `Right` at all instead of an empty view.
   */
  buttons: readonly ChatButtonRecord[];
};

/** A row whose buttons open web pages. */
function ListMessageItem({ title, subtitle, imageSrc, buttons, color = colors.black }: ItemProps) {
  const dispatch = useAppDispatch();
  // The title's colour decides the subtitle's: under a black title it is dark grey, under any
  // other it takes the same colour, so that it stays in tune with the theme. A button without an
  // address can be pressed, but dispatches nothing.
  return (
    <ListItem
      wrapperStyles={styles.item}
      containerStyles={styles.row}
      Left={
        <View style={styles.left}>
          {imageSrc && <ImageRemote src={imageSrc} style={styles.picture} />}
          <View style={styles.texts}>
            <Text weight={TextWeight.BOLD} color={color}>
              {title}
            </Text>
            {Boolean(subtitle) && (
              <Text color={color === colors.black ? colors.darkGrey : color} style={styles.subtitle}>
                {subtitle}
              </Text>
            )}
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
 * The texts may shrink, so a long title wraps beside the picture instead of pushing it out of the
 * row. The buttons get at most 100 in width, which keeps the rest for the texts.
 */
const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', paddingVertical: 8 },
  item: { minWidth: 220, maxWidth: '100%' },
  row: { paddingVertical: 8 },
  left: { flexDirection: 'row', alignItems: 'center' },
  picture: { marginRight: 10, borderRadius: 8 },
  texts: { flexShrink: 1, alignItems: 'flex-start' },
  subtitle: { marginTop: 2, opacity: 0.9 },
  buttons: { maxWidth: 100 },
  button: { marginLeft: 10, paddingHorizontal: 0, backgroundColor: 'transparent' },
});
