/*
 * Turns a fixed list of questions and answers into items for collapsible cards and renders them as
 * a list. The items are built once, when the module loads, and are exported for use outside this
 * list too. Each question text does three jobs: it is the visible title, the React key and the
 * data of the analytics event.
 */
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { CollapsibleItem } from '@/ui/cards/CollapsibleItem';
import { Text, TextSize } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { isSmallDevice } from '@/ui/tokens/screenScaleUtils';
import { Spacing } from '@/ui/tokens/spacing';

/**
 * Questions must differ from one another, since they serve as keys. Rewording one also changes
 * what analytics receives for it. Answers are rendered as rich text, which is why one may carry
 * double asterisks for emphasis.
 */
const questions: [question: string, answer: string][] = [
  [
    'What is a credit score?',
    "It's a number that tells how reliably you borrow money and pay it back. Lenders look at it before they give you a loan for a home or a car, a card, or anything else you pay off over time. **The higher, the cheaper.** So yes, it does notice when you forget your bills.",
  ],
  [
    'How do I grow my score?',
    "Building credit looks different for everybody, but it can be done. On your credit score tab I'll show you what's hurting your score right now, so start there. My credit builder card helps, too: it builds credit while you buy the stuff you'd buy anyway.",
  ],
  [
    'How do I get a cash advance?',
    'You need a Plus or a Zaduzaz subscription first. Then ask for an advance in the chat, and you’ll find out whether you’re eligible.',
  ],
  [
    'Does checking hurt my score?',
    "Nope. When I check your score it's a soft check, and that doesn't cost you a single point. Look as often as you like.",
  ],
];

/**
 * Renamed to event so that it fits the analytics object below in shorthand.
 */
const { CREDIT_SCORE_EDUCATION_QUESTIONS_DRAWER_EXPANDED: event } = AnalyticEvents;

/** Closed at first, each opened by itself. */
export const educationItems = questions.map(([question, answer]) => ({
  NonCollapsibleContent: (
    <Text size={TextSize.BODY} style={{ flex: 1 }}>
      {question}
    </Text>
  ),
  children: (
    <Text hasRichText lineHeight={20}>
      {answer}
    </Text>
  ),
  analytics: { event, data: question },
}));

/**
 * The whole item is spread into the card, so its field names must match the card's props.
 */
export const CreditScoreEducationGotQuestions = () => (
  <View style={styles.list}>
    {educationItems.map(item => (
      <CollapsibleItem key={item.analytics.data} {...item} style={styles.item} />
    ))}
  </View>
);

/**
 * Small devices get 30 points of extra space below the last card.
 */
const styles = StyleSheet.create({
  list: { gap: Spacing.XS, paddingBottom: isSmallDevice ? 30 : 0 },
  item: { backgroundColor: rebrandColors.trustyBlue },
});
