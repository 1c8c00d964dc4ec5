/*
 * Lays out a page with a picture, a heading, a line of explanation and one or two buttons, inside
 * a ScreenTemplate with a close button. It keeps no state: what happens on a press is up to the
 * callbacks of the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Text } from '@/ui/text/Text';
import { TextWeight } from '@/ui/text/typefaces';
import { colors } from '@/ui/tokens/colors';
import { ScreenTemplate } from './ScreenTemplate';

type Props = {
  title?: string;
  heading: string;
  subheading: string;
  /**
   * The exclamation circle is drawn at the full 100 points. Other pictures are drawn at 70 on a
   * disc of 100, so the texts below start at the same height either way.
   */
  svgName: SVGName;
  actionText: string;
  /**
   * Not called by the close button, which is left to the template.
   */
  actionPress: () => void;
  /**
   * Has no effect without secondaryActionPress. If only the callback is given, the second button
   * has an empty label.
   */
  secondaryActionText?: string;
  /** Without it there is no second button. */
  secondaryActionPress?: () => void;
};

/** A page that asks for one thing before anything else. */
export function AttentionModal({ title, heading, subheading, svgName, ...actions }: Props) {
  const { actionText, actionPress, secondaryActionText, secondaryActionPress } = actions;
  return (
    <ScreenTemplate title={title} hasCloseButton style={styles.page} contentContainerStyle={styles.content}>
      {svgName === SVGName.EXCLAMATION_CIRCLE ? (
        <SVGComponent name={svgName} width={100} height={100} />
      ) : (
        <View style={styles.disc}>
          <SVGComponent name={svgName} width={70} height={70} />
        </View>
      )}
      <View style={styles.texts}>
        <Text centered weight={TextWeight.BOLD} size={20}>
          {heading}
        </Text>
        <Text centered style={styles.subheading}>
          {subheading}
        </Text>
      </View>
      <View style={styles.actions}>
        <Button label={actionText} onPress={actionPress} textStyle={styles.label} />
        {secondaryActionPress && (
          <SecondaryButton
            label={secondaryActionText ?? ''}
            onPress={secondaryActionPress}
            textStyle={styles.label}
          />
        )}
      </View>
    </ScreenTemplate>
  );
}

/**
 * The content grows to fill spare height, which gives the centring room to work. The actions
 * stretch against that centring, so that the buttons get the full width.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.white },
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 24, gap: 32 },
  disc: {
    width: 100,
    height: 100,
    borderRadius: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.lilac,
  },
  texts: { alignItems: 'center', gap: 8, maxWidth: 320 },
  subheading: { lineHeight: 20 },
  actions: { alignSelf: 'stretch', gap: 12 },
  label: { fontWeight: 'bold' },
});
