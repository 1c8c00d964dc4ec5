/*
 * Shows ScreenTemplate in four settings, each drawn inside a mock phone, and lends its Phone and
 * Paragraphs helpers to the Templates gallery. Phone puts its children in an Example and overrides
 * the safe area insets, so that they are laid out against the mock phone and not against the real
 * device. Paragraphs supplies filler text for the bodies. The last setting relies on a
 * module-level counter, which makes its body throw on the first attempts and render on later ones.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Button, SecondaryButton } from '@/ui/buttons/Button';
import { ScreenTemplate, TemplateTypes } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { colorRoles, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { Example } from './Example';

export default function Layouts() {
  return (
    <>
      <Phone name="ScreenTemplate" note="With a fixed footer">
        <ScreenTemplate
          title="Your bills"
          hasBackButton
          hasCloseButton
          onBack={ignore}
          onClose={ignore}
          fixedFooterShadow
          FixedFooter={<Button label="Add a bill" onPress={ignore} />}
        >
          <Paragraphs count={8} />
        </ScreenTemplate>
      </Phone>
      <Phone name="ScreenTemplate, FlexFooter" note="The footer ends the content">
        <ScreenTemplate
          title="A title that is too long for the bar"
          hasBackButton
          onBack={ignore}
          FlexFooter={<SecondaryButton label="Maybe later" onPress={ignore} />}
        >
          <Paragraphs count={2} />
        </ScreenTemplate>
      </Phone>
      <Phone name="ScreenTemplate, FULLSCREEN">
        <ScreenTemplate
          templateType={TemplateTypes.FULLSCREEN}
          hasCloseButton
          onClose={ignore}
          closeButtonSvgStyle={{ strokeColor: rebrandColors.white }}
          style={styles.blue}
          FixedFooter={<Button label="Let’s go" onPress={ignore} style={styles.dark} />}
        >
          <View style={styles.hero}>
            <Header size={TextSize.MODAL_TITLE} weight={HeaderWeight.BLACK} color={rebrandColors.white}>
              {copy.hero}
            </Header>
          </View>
        </ScreenTemplate>
      </Phone>
      <Phone name="ErrorBoundary" note="The body can’t be drawn at first, the header lives on">
        <ScreenTemplate title="Still here" hasCloseButton onClose={ignore}>
          <Failing />
        </ScreenTemplate>
      </Phone>
    </>
  );
}

/**
 * Shared by all the handlers here, so pressing a button changes nothing. It may stand below
 * Layouts because it is read only at render time, after the whole module has been evaluated.
 */
const ignore = () => {};
const copy = { hero: 'GET PAID EARLY' };

/** A page as a phone with a notch shows it. */
export function Phone({ name, note, children }: { name: string; note?: string; children: ReactNode }) {
  // Whatever reads the insets from this context inside the phone gets 44 at the top and 20 at the
  // bottom, on any device.
  return (
    <Example name={name} note={note}>
      <SafeAreaInsetsContext.Provider value={{ top: 44, bottom: 20, left: 0, right: 0 }}>
        <View style={styles.phone}>{children}</View>
      </SafeAreaInsetsContext.Provider>
    </Example>
  );
}

/**
 * A count of 0 leaves just the padded box.
 */
export function Paragraphs({ count }: { count: number }) {
  return (
    <View style={styles.paragraphs}>
      {Array.from({ length: count }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: they are all the same
        <Text key={index} size={TextSize.BODY} lineHeight={22} color={colorRoles.content.secondary}>
          Bills come round like clockwork. Tell Fenu about them once, and it keeps the money for them aside.
        </Text>
      ))}
    </View>
  );
}

/**
 * Kept outside the component because React discards the state of a component that throws while
 * mounting; a counter in state would start again at 0 each time.
 */
let failures = 0;

function Failing() {
  // The initializer runs once per mounting attempt. The counter is compared before it is raised:
  // the values 0, 1, 2 and 3 fail, and the fifth call sees 4 and passes. From then on it passes
  // until the module is loaded anew.
  const [isFine] = useState(() => failures++ > 3);
  if (!isFine) throw new Error('This section fails on purpose');
  return <Paragraphs count={1} />;
}

/**
 * The fixed height gives flex children such as hero a space to fill, and the hidden overflow cuts
 * square page corners to the rounded frame.
 */
const styles = StyleSheet.create({
  phone: {
    height: 560,
    borderRadius: 32,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colorRoles.border.transparent,
  },
  paragraphs: { padding: Spacing.S, gap: Spacing.S },
  blue: { backgroundColor: rebrandColors.blue },
  dark: { backgroundColor: rebrandColors.bullishBlue },
  hero: { flex: 1, justifyContent: 'center', padding: Spacing.S },
});
