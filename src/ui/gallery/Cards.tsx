/*
 * Shows cards, headers, collapsible items and a checklist with sample content, in the variants
 * that differ in look or in whether they can be pressed. Most examples are static and get empty
 * press handlers. Only the checklist is live: it reports the pressed step back to the page, which
 * prints it below the list, and a button switches its loading state on and off.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SecondaryButton } from '@/ui/buttons/Button';
import { Card, styles as cardStyles, DashboardModule } from '@/ui/cards/Card';
import { CardHeader } from '@/ui/cards/CardHeader';
import { ChecklistV2 } from '@/ui/cards/ChecklistV2';
import { CollapsibleItem } from '@/ui/cards/CollapsibleItem';
import { type ChecklistItem, ChecklistItemStatus } from '@/ui/cards/checklist';
import { InfoCard } from '@/ui/cards/InfoCard';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Example } from './Example';

/**
 * Has to stand above the steps, which read both values while the module loads.
 */
const { COMPLETE, INCOMPLETE } = ChecklistItemStatus;

/**
 * Each step shows another case: done, open with one part done and one to do, open without parts,
 * and one with an error and a picture that is marked as always pressable. The keys differ, and the
 * page prints them to show which step was pressed.
 */
const steps: ChecklistItem[] = [
  { key: 'account', title: 'Ooo look who’s eligible', status: COMPLETE, subItems: [] },
  {
    key: 'details',
    title: 'Confirm your details',
    subtitle: 'Is this info all correct?',
    status: INCOMPLETE,
    subItems: [
      { title: 'Your name', status: COMPLETE },
      { title: 'Your address', status: INCOMPLETE },
    ],
  },
  {
    key: 'advance',
    title: 'Get your cash advance',
    subtitle: 'Find out how much you can borrow',
    status: INCOMPLETE,
    subItems: [],
  },
  {
    key: 'card',
    title: 'Choose a card',
    errorMessage: 'Your card was declined',
    status: INCOMPLETE,
    subItems: [],
    isAlwaysPressable: true,
    image: ImageName.CREDIT_BUILDER_CARD_PERSPECTIVE,
  },
];

/**
 * Whether a card gets an onPress is what makes it pressable in these examples, so an empty handler
 * is not the same as none: of the three info cards only the first has one.
 */
export default function Cards() {
  // What the checklist reported last, as position, key and part. Pressing the address part of the
  // second step ends in "details, Your address"; a press on a step as a whole ends in "no part".
  // While it is empty, the page asks for a press instead.
  const [pressed, setPressed] = useState('');
  // Goes to the checklist and into the button's label, but not into the button's own loading
  // state. The button can thus be pressed again to end the loading, which no timer does here.
  const [isLoading, setIsLoading] = useState(false);

  return (
    <>
      <Example name="Card, CardHeader" note="The header can be pressed">
        <View style={styles.ground}>
          <Card>
            <CardHeader header="Savings" subHeader="Three goals, one on its way" onPress={() => {}} />
          </Card>
        </View>
      </Example>
      <Example name="Card" note="Can be pressed as a whole">
        <View style={styles.ground}>
          <Card onPress={() => {}} style={[cardStyles.centered, styles.flat]}>
            <Text>Press me</Text>
          </Card>
        </View>
      </Example>
      <Example name="DashboardModule" note="Recordings don’t show its header">
        <View style={styles.ground}>
          <DashboardModule isVisible style={styles.last}>
            <CardHeader
              header="Hi Robin, here is a longer heading"
              headerContainsSensitiveInformation
              Right={<Text weight={TextWeight.BOLD}>£120</Text>}
            />
          </DashboardModule>
        </View>
      </Example>
      <Example name="CollapsibleItem">
        <View style={styles.group}>
          {['When do I pay it back?', 'Does it cost anything, and does asking change my credit score?'].map(
            question => (
              <CollapsibleItem
                key={question}
                NonCollapsibleContent={
                  <Text size={TextSize.BODY} weight={TextWeight.MEDIUM} style={styles.question}>
                    {question}
                  </Text>
                }
              >
                <Text lineHeight={20}>
                  On your next payday. You can change the date once, up to two days before it is due.
                </Text>
              </CollapsibleItem>
            ),
          )}
        </View>
      </Example>
      <Example name="InfoCard" note="Pressable, not pressable, flat">
        <View style={styles.group}>
          <InfoCard Icon={<Bell />} backgroundColor={rebrandColors.white} onPress={() => {}}>
            <Text>Your advance is due on Friday. We take it from your main account.</Text>
          </InfoCard>
          <InfoCard Icon={<Bell />} backgroundColor={rebrandColors.blueTint3}>
            <Text>Paid back</Text>
          </InfoCard>
          <InfoCard
            Icon={<Bell />}
            backgroundColor={rebrandColors.softCream}
            hasBoxShadow={false}
            minHeight={90}
          >
            <Text>At least 90 points high</Text>
          </InfoCard>
        </View>
      </Example>
      <Example name="ChecklistV2">
        <ChecklistV2
          items={steps}
          isLoading={isLoading}
          onItemPress={(position, item, part) =>
            setPressed(`${position}: ${item.key}, ${part?.title ?? 'no part'}`)
          }
        />
        <Text centered style={styles.pressed}>
          {pressed || 'Press a step'}
        </Text>
        <SecondaryButton
          label={isLoading ? 'Loading: no step can be pressed' : 'Load'}
          onPress={() => setIsLoading(!isLoading)}
        />
      </Example>
    </>
  );
}

/**
 * A component and not a shared element, declared below the page because it is needed only at
 * render time. The info cards all use it at the same size, so that the cards themselves are what
 * differs.
 */
const Bell = () => <SVGComponent name={SVGName.BELL} width={28} height={28} />;

/**
 * The ground puts 16 points of page colour around a card, so that its edge and shadow can be seen.
 * The styles that set a margin to 0 are handed to the card and the module, to leave that padding
 * as the only space on that side. A question may shrink, so a long one wraps instead of pushing
 * what stands beside it out of the row, and its padding keeps the two apart.
 */
const styles = StyleSheet.create({
  group: { gap: 12 },
  ground: { padding: 16, borderRadius: 16, backgroundColor: rebrandColors.background },
  last: { marginBottom: 0 },
  flat: { marginTop: 0 },
  question: { flexShrink: 1, paddingRight: 16 },
  pressed: { marginTop: 12 },
});
