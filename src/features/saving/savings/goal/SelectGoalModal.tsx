/*
 * Offers goal templates in rows by category, each row scrolling sideways, and opens the goal form
 * with the one that is pressed. Templates live in the savings slice; they are requested from here
 * and drawn once the list there has entries. Nothing is created on this screen: the template only
 * travels on as a route param, and the form does the rest. Closing is logged and leads to the Save
 * screen.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logEvent } from '@/analytics/analyticsLogging';
import { useStackNavigation } from '@/navigation/navigationHooks';
import { Routes, sideways } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Card } from '@/ui/cards/Card';
import { Gradient } from '@/ui/decoration/Gradient';
import { GRADIENT } from '@/ui/decoration/gradientPresets';
import { Fetched } from '@/ui/notices/Fetched';
import { Image } from '@/ui/pictures/Image';
import { ScreenTemplate } from '@/ui/templates/ScreenTemplate';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { useOnChange } from '@/utils/hooks';
import { groupItems } from '@/utils/lists';
import { TestIds } from '@/utils/testIds';
import { savingsCopy } from '../savingsCopy';
import type { SavingsGoalTemplateRecord } from '../savingsRecords';
import { getSavingsGoalTemplates, selectSavingsGoalTemplates } from '../savingsSlice';

/** What others save for, as a start for a goal of one's own. */
export default function SelectGoalModal() {
  const dispatch = useAppDispatch();
  const navigation = useStackNavigation();
  const templates = useAppSelector(selectSavingsGoalTemplates);
  // Decides both whether to ask for templates and whether to draw the rows.
  const isEmpty = templates.length === 0;
  // Depends on emptiness alone, so a list that grows from 8 to 9 asks for nothing, while one that
  // is emptied while the screen is open is requested again.
  useOnChange(() => {
    if (isEmpty) dispatch(getSavingsGoalTemplates.request());
  }, [isEmpty]);

  // Given to the template as `onClose`, so the close button logs the tap before leaving.
  const close = () => {
    logEvent({
      route: Routes.SelectGoalModal,
      component: 'close_button',
      action: AnalyticsEventAction.TAPPED,
    });
    // Goes to a named screen and not simply one step back, so the user lands on it wherever this
    // one was opened from.
    navigation.navigate(Routes.SaveScreen);
  };
  // Passes no `goal`, which is what makes the form create a new one. The `sideways` fields are
  // spread into the same params object beside the template.
  const choose = (goalTemplate: SavingsGoalTemplateRecord) =>
    navigation.navigate(Routes.EditGoalModal, { goalTemplate, ...sideways });

  // `groupItems` gathers the templates by `humanCategory`, and `Object.entries` turns the groups
  // into pairs of heading and members. Templates in the order travel, home, travel thus make two
  // rows, the first with two cards. The category serves as heading and key at once. Row and index
  // together make the test ID, so it follows the position of a card and not its template. The
  // empty check keeps the grouping from running on an empty list.
  return (
    <ScreenTemplate hasCloseButton onClose={close} testID={TestIds.SELECT_GOAL_TEMPLATE_SCREEN}>
      <Header centered size={TextSize.PAGE_TITLE} weight={HeaderWeight.BOLD} style={styles.heading}>
        {savingsCopy.SELECT_GOAL_HEADER}
      </Header>
      <Text centered color={rebrandColors.blackTint1}>
        {savingsCopy.GOAL_CHAT_QUESTION}
      </Text>
      <Fetched requests={[getSavingsGoalTemplates.request()]}>
        {!isEmpty &&
          Object.entries(groupItems(templates, ({ humanCategory }) => humanCategory)).map(
            ([name, group], row) => (
              <View key={name}>
                <Header
                  uppercase
                  size={22}
                  lineHeight={24}
                  weight={HeaderWeight.BOLD}
                  style={styles.category}
                >
                  {name}
                </Header>
                <ScrollView
                  horizontal
                  showsHorizontalScrollIndicator={false}
                  contentContainerStyle={styles.cards}
                >
                  {group.map((template, index) => (
                    <Card
                      key={template.id}
                      testID={TestIds.SAVINGS_GOAL_TEMPLATE_CARD(row, index)}
                      onPress={() => choose(template)}
                      style={styles.card}
                    >
                      <Image
                        source={{ uri: template.imageUrl }}
                        resizeMode="cover"
                        style={StyleSheet.absoluteFill}
                      />
                      <Gradient gradient={GRADIENT.GOAL_IMAGE} style={StyleSheet.absoluteFill} />
                      <Text
                        size={TextSize.BODY}
                        weight={TextWeight.BOLD}
                        color={rebrandColors.white}
                        style={styles.name}
                      >
                        {template.name}
                      </Text>
                    </Card>
                  ))}
                </ScrollView>
              </View>
            ),
          )}
      </Fetched>
    </ScreenTemplate>
  );
}

/**
 * Cards have a fixed size, so a row keeps its height while pictures load. The side padding belongs
 * to the scrolled content and not to the row itself, which lets cards slide to the very edge of
 * the screen while the first one still lines up with its heading.
 */
const styles = StyleSheet.create({
  heading: { marginTop: Spacing.S, marginBottom: Spacing.XXS },
  category: { marginTop: Spacing.M, marginHorizontal: Spacing.S },
  cards: { gap: 10, paddingHorizontal: Spacing.S, paddingVertical: Spacing.XS },
  card: {
    width: 160,
    height: 190,
    padding: Spacing.XS,
    borderRadius: Radii.XL,
    // The row would cut it off.
    ...sharedStyles.shadow.none,
  },
  name: {
    textShadowColor: 'rgba(0, 0, 0, 0.45)',
    textShadowRadius: 6,
    textShadowOffset: { width: 0, height: 1 },
  },
});
