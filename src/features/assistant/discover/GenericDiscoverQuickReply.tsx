/*
 * Renders one quick reply as a speech bubble with a message icon, and decides on a press what
 * happens in the chat. The press handler checks the connection first, then dispatches either a
 * template or a message, and last calls the caller's own handler.
 */
import { type ImageSourcePropType, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { onNoNetworkPress } from '@/navigation/navigationService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { selectNetworkConnected } from '@/state/shared/selectors';
import { Touchable } from '@/ui/buttons/Touchable';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import type { QuickReply } from './discoverRecords';
import { sendMessageAndSwitchTab, setTemplateAndSwitchTab } from './discoverSlice';
import { QuickCommandStyledView } from './QuickCommand';

type Props = {
  item: QuickReply;
  /** Called after the item has been said. */
  onPress?: () => void;
  customIconSrc?: ImageSourcePropType;
  style?: StyleProp<ViewStyle>;
};

/** A row that leads into the chat, and says something there or leaves the end of a sentence to the user. */
export function GenericDiscoverQuickReply({ item, onPress, customIconSrc, style }: Props) {
  const dispatch = useAppDispatch();
  const isConnected = useAppSelector(selectNetworkConnected);

  // Without a connection the press ends at the notice: nothing is dispatched and `onPress` isn't
  // called, so a caller can take that call to mean the item went out.
  const press = () => {
    if (!isConnected) return onNoNetworkPress();
    const { command: text, postback, template } = item;
    const source = 'quick_command';
    // A template wins over the command, so an item with both only prepares the input and sends
    // nothing. `source` is spread last so that no key of the template can replace it.
    if (template) dispatch(setTemplateAndSwitchTab({ ...template, source }));
    else dispatch(sendMessageAndSwitchTab({ text, postback, source }));
    onPress?.();
  };

  return (
    <Touchable accessibilityRole="button" onPress={press} style={[styles.row, style]}>
      <QuickCommandStyledView label={item.ctaText} />
      <Image name={ImageName.MESSAGE_ICON} source={customIconSrc} width={15} height={15} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    padding: 16,
  },
});
