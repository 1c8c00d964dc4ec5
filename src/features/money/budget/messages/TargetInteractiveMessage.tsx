import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Animated } from '@/ui/animation/css';
import { AccessoryButton } from '@/ui/buttons/Button';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Divider } from '@/ui/tokens/Divider';
import { AnimationDurations } from '@/ui/tokens/durations';
import { submitCategoryLimits } from '../budgetActions';
import { budgetCopy } from '../budgetCopy';
import { BudgetStage, LimitCreationSource } from '../budgetEnums';
import { selectCurrentBudget } from '../budgetSelectors';
import { useLimitSetup } from '../setUp/useLimitSetup';
import { TargetSetter } from './TargetSetter';

const copy = budgetCopy[BudgetStage.LIMIT_SETTING];
const { white, blueTint2, naughtyNavy, dirtyDollar, black } = rebrandColors;

type Props = {
  /** By which the amount is divided; without them, no amount for a day is given. */
  days?: number | null;
  onActionCompleted: () => void;
};

/** Sets the limit for the coming period, inside a flow. The flow goes on once it is saved. */
export default function TargetInteractiveMessage({ days, onActionCompleted }: Props) {
  const dispatch = useAppDispatch();
  const setup = useLimitSetup();
  const ownCycle = useAppSelector(selectCurrentBudget)?.cycleType;
  const [chosen, setAmount] = useState<number>();
  const amount = chosen ?? Math.floor(setup?.suggestedTarget ?? 0);
  const [state, setState] = useState<'open' | 'saving' | 'saved'>('open');

  const choose = (value: number) => {
    // The setter also tells what it begins with. Before there is a proposal, that is no choice.
    if (setup || value > 0) setAmount(Math.floor(value));
  };

  // The limit includes the bills. Where they take all that comes in, nothing helps.
  const income = setup?.paycheckAmount ?? 0;
  const canSave = setup !== undefined && income > setup.upcomingBillsTotal;

  const submit = () => {
    if (state !== 'open') return;
    setState('saving');
    dispatch(
      submitCategoryLimits.request({
        amount,
        budgetType: setup?.frequency ?? ownCycle,
        categoryLimits: [],
        hasCategoryLimits: false,
        source: LimitCreationSource.ROUNDUP,
        onSettled(isSaved) {
          setState(isSaved ? 'saved' : 'open');
          if (isSaved) onActionCompleted();
        },
      }),
    );
    logEventDeprecated(AnalyticEvents.BUDGET_TARGET_SUBMIT, { value: amount });
  };

  return (
    <View>
      <View style={styles.picture}>
        <Image name={ImageName.PEACE} width={120} height={120} />
      </View>
      <View style={styles.panel}>
        <Header uppercase centered size={TextSize.SMALL_TITLE} weight={HeaderWeight.BOLD} color={white}>
          {copy.CHAT_TITLE}
        </Header>
        {setup && (
          <>
            <Text centered color={white}>
              {copy.LIMIT_DATE_RANGE(setup.startDate, setup.endDate)}
            </Text>
            <View style={styles.box}>
              <RowItem label={copy.CHAT_TABLE_INCOME} amount={setup.paycheckAmount} />
              <RowItem label={copy.CHAT_TABLE_BILLS} amount={setup.upcomingBillsTotal} />
              <RowItem isBold label={copy.CHAT_TABLE_SPEND} amount={setup.leftoverAmount} />
            </View>
          </>
        )}
        <View style={styles.box}>
          <Text centered color={white}>
            {copy.CHAT_SETTER_TITLE}
          </Text>
          <View style={styles.setter}>
            <TargetSetter
              hideIncome
              inverseColor
              target={amount}
              updateTarget={choose}
              buttonStyles={styles.setterButton}
              textInputStyles={styles.setterText}
            />
          </View>
          <Centred>{copy.INCLUDING_BILLS}</Centred>
          {canSave && <Centred>{copy.CHAT_SETTER_TIP(income)}</Centred>}
          <Divider style={styles.divider} />
          {Boolean(days) && (
            <Header
              uppercase
              centered
              hasRichText
              size={TextSize.SMALL_TITLE}
              weight={HeaderWeight.BOLD}
              color={blueTint2}
            >
              {`<user_currency>${Math.round(amount / days!)}`}
            </Header>
          )}
          <Text centered color={blueTint2}>
            {copy.CHAT_SETTER_SPEND}
          </Text>
        </View>
        <AccessoryButton
          label={copy.CHAT_SETTER_CTA}
          onPress={submit}
          isLoading={state === 'saving'}
          disabled={state === 'saved' || amount <= 0}
          style={[styles.submit, amount <= 0 && styles.off]}
          textStyle={{ color: black }}
        />
        <Praise isShown={state === 'saved'} />
      </View>
    </View>
  );
}

const Centred = ({ children }: { children: ReactNode }) => (
  <Text centered hasRichText color={white}>
    {children}
  </Text>
);

type RowProps = { label: string; amount?: number; isBold?: boolean };

function RowItem({ label, amount = 0, isBold }: RowProps) {
  const weight = isBold ? TextWeight.BOLD : TextWeight.REGULAR;
  return (
    <View style={styles.row}>
      <Text color={white} weight={weight}>
        {label}
      </Text>
      <Text hasRichText color={white} weight={weight}>
        {`<user_currency>${amount}`}
      </Text>
    </View>
  );
}

/** A thumb that comes up over the panel. */
const Praise = ({ isShown }: { isShown: boolean }) => (
  <View aria-hidden style={styles.stage}>
    <Animated.View
      style={[
        styles.praise,
        { opacity: isShown ? 1 : 0, transform: [{ translateY: isShown ? 0 : DISTANCE }] },
      ]}
    >
      <Image name={ImageName.THUMBS_UP} width={240} height={240} />
    </Animated.View>
  </View>
);

const DISTANCE = 400;
const RADIUS = 12;

const styles = StyleSheet.create({
  picture: { zIndex: 1, alignItems: 'center' },
  panel: {
    marginTop: -30,
    padding: 16,
    paddingTop: 32,
    borderRadius: RADIUS,
    backgroundColor: naughtyNavy,
  },
  box: { marginTop: 16, padding: 16, borderRadius: 4, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 4 },
  setter: { marginVertical: 16 },
  setterButton: { marginHorizontal: 0 },
  setterText: { color: white },
  divider: { marginVertical: 16 },
  submit: { alignSelf: 'center', marginTop: 16, backgroundColor: dirtyDollar },
  off: { opacity: 0.5 },
  stage: {
    ...StyleSheet.absoluteFill,
    borderRadius: RADIUS,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  praise: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
    transitionProperty: ['opacity', 'transform'],
    transitionDuration: AnimationDurations.short,
  } as object,
});
