/*
 * Draws the error stage: a picture, a title and an explanation chosen from the status with which
 * the bank link was left, above a retry button. The status is first reduced to a kind, and the
 * kind picks both the copy and the layout. Retrying is left to ConnectBank, while the back button
 * changes the stage in the store.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import type { LinkExitMetadata } from '@/platform/bankLink';
import { useAppDispatch } from '@/state/hooks';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Bubble } from '@/ui/pictures/Bubble';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { NAV_BAR_HEIGHT } from '@/ui/templates/measures';
import { Text, TextWeight } from '@/ui/text/Text';
import { colorRoles, colors } from '@/ui/tokens/colors';
import { sharedStyles } from '@/ui/tokens/sharedStyles';
import { Spacing } from '@/ui/tokens/spacing';
import { bankConnectCopy } from './bankConnectCopy';
import { BankConnectStage, setBankConnectStage } from './bankConnectSlice';
import { toErrorKind } from './linkExitStatus';
import { ConnectBank } from './PlaidWidget';
import { StagePage } from './StagePage';
import { useLeaveForLater } from './useLeaveForLater';

type Props = { metadata?: LinkExitMetadata };

/** Explains why there is no connection, and offers another try. */
export function BankConnectError({ metadata }: Props) {
  const dispatch = useAppDispatch();
  const leaveForLater = useLeaveForLater();

  return (
    <StagePage
      backgroundColor={colorRoles.background.primary}
      hasBackButton
      onBack={() => {
        logEventDeprecated(AnalyticEvents.BANK_CONNECT_BACK_BUTTON_PRESSED);
        // Error and security are stages of one route, so going back means setting the stage; a
        // navigation call would leave the whole flow.
        dispatch(setBankConnectStage({ stage: BankConnectStage.SECURITY }));
      }}
      hasCloseButton
      onClose={leaveForLater}
      footerStyle={styles.footer}
      footer={<ConnectBank label={bankConnectCopy.BUTTON_LABEL_RETRY} />}
    >
      <ErrorSwitcher metadata={metadata} />
    </StagePage>
  );
}

const { ERRORS } = bankConnectCopy;

function ErrorSwitcher({ metadata }: Props) {
  // Without metadata the status is undefined, and toErrorKind still has to give a kind that has
  // copy.
  const kind = toErrorKind(metadata?.status);
  // Besides choosing the layout, this test narrows the type: the kinds left here have TITLE and
  // TEXT, while REQUIRES_CREDENTIALS has SUBTITLE, BULLET and HINTS. A new kind with the simple
  // shape needs only its copy and gets the SAVINGS picture.
  if (kind !== 'REQUIRES_CREDENTIALS') {
    const { TITLE, TEXT } = ERRORS[kind];
    const image = kind === 'GENERIC' ? SVGName.CHAT : SVGName.SAVINGS;
    return <BankConnectContent image={image} title={TITLE} text={TEXT} />;
  }
  // Each hint's text is also its React key, so no two hints may read the same.
  const { TITLE, SUBTITLE, BULLET, HINTS } = ERRORS.REQUIRES_CREDENTIALS;
  return (
    <BankConnectContent
      image={<Image name={ImageName.BROKEN_BANK} width={120} height={120} />}
      title={TITLE}
      text={SUBTITLE}
    >
      <View style={styles.hints}>
        {HINTS.map(hint => (
          <View key={hint} style={styles.hint}>
            <Text size={4} color={colors.grey}>
              {BULLET}
            </Text>
            <Text size={14} color={colors.grey} style={styles.hintText}>
              {hint}
            </Text>
          </View>
        ))}
      </View>
    </BankConnectContent>
  );
}

type ContentProps = { image: SVGName | ReactNode; title: string; text?: string; children?: ReactNode };

/**
 * Takes every string for an icon name, although ReactNode allows strings as well. Other pictures
 * must therefore be passed as elements, as the broken bank is.
 */
const isPictogram = (image: ContentProps['image']): image is SVGName => typeof image === 'string';

/**
 * Boolean(text) turns a missing or empty text into false, which renders nothing; a bare empty
 * string would be handed to the View as a child outside any Text.
 */
const BankConnectContent = ({ image, title, text, children }: ContentProps) => (
  <StageContainer>
    <StageWrapper>
      <Bubble size={180} color={colorRoles.background.base}>
        {isPictogram(image) ? <SVGComponent name={image} width={120} height={120} /> : image}
      </Bubble>
      <BankConnectTitle>{title}</BankConnectTitle>
      {Boolean(text) && (
        <Text size={15} lineHeight={22} centered>
          {text}
        </Text>
      )}
      {children}
    </StageWrapper>
  </StageContainer>
);

const BankConnectTitle = ({ children }: { children: ReactNode }) => (
  <Text size={20} weight={TextWeight.MEDIUM} centered accessibilityRole="header" style={styles.title}>
    {children}
  </Text>
);

const StageContainer = ({ children }: { children: ReactNode }) => (
  <View style={styles.container}>{children}</View>
);

const StageWrapper = ({ children }: { children: ReactNode }) => (
  <View style={styles.wrapper}>{children}</View>
);

/**
 * The growing container and wrapper fill the free height, so short content sits in the middle and
 * long content can still extend. hintText may shrink, which makes a long hint wrap beside its
 * bullet and not run out of the row.
 */
const styles = StyleSheet.create({
  container: { flexGrow: 1, flexDirection: 'column' },
  wrapper: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingTop: NAV_BAR_HEIGHT,
    paddingBottom: Spacing.M,
    paddingHorizontal: Spacing.L,
  },
  title: { marginTop: Spacing.M, marginBottom: Spacing.XXS },
  hints: { marginTop: Spacing.S, gap: Spacing.XXS },
  hint: { flexDirection: 'row', alignItems: 'center', gap: Spacing.XXS },
  hintText: { flexShrink: 1 },
  footer: { backgroundColor: colorRoles.background.primary, ...sharedStyles.shadow.cardShadow },
});
