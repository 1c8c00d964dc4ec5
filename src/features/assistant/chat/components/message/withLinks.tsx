/*
 * Turns the web addresses in a run of message text into underlined texts that can be pressed.
 * splitAtLinks cuts a string into pieces, and each piece with a url becomes a link, while the
 * others stay plain strings. An element is entered only when its sole child is a string, and
 * anything else comes back untouched.
 */
import { cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react';
import { Linking, StyleSheet, Text } from 'react-native';
import { CopyToClipboardNotificationType } from '@/config/enumerations';
import { useAppDispatch } from '@/state/hooks';
import { copyToClipboard } from '@/state/shared/actions';
import { pressedByEnter } from '@/ui/text/BaseText';
import { splitAtLinks } from './links';

/** The runs of a text are texts themselves, or elements that hold one. */
export function withLinks(run: ReactNode): ReactNode {
  if (isValidElement(run)) {
    const element = run as ReactElement<{ children?: ReactNode }>;
    return typeof element.props.children === 'string'
      ? cloneElement(element, undefined, withLinks(element.props.children))
      : run;
  }
  if (typeof run !== 'string' || !/www\.|https?:/i.test(run)) return run;
  return splitAtLinks(run).map(({ text, url }, place) =>
    // biome-ignore lint/suspicious/noArrayIndexKey: the address may stand there twice
    url ? <Link key={place} address={text} url={url} /> : text,
  );
}

/**
 * A press opens `url`, while a long press copies `address`, the text as the message shows it.
 */
function Link({ address, url }: { address: string; url: string }) {
  const dispatch = useAppDispatch();
  const onLinkCopy = () =>
    dispatch(copyToClipboard({ value: address, notificationType: CopyToClipboardNotificationType.Toast }));
  // An address that nothing opens is left alone.
  const open = () => void Linking.openURL(url).catch(() => {});
  return (
    <Text
      {...pressedByEnter(open)}
      accessibilityRole="link"
      onPress={open}
      onLongPress={onLinkCopy}
      style={styles.link}
    >
      {address}
    </Text>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
