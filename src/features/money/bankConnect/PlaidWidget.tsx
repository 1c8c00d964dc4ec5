/*
 * Draws the button that starts a bank connection, alone or below a padlock line in two colourings.
 * A press logs the event, marks this button as pressed and dispatches connectBank. The reducer of
 * the bankConnect slice then sets isWaitingForToken, which comes back through the selector and
 * changes the label until the token has arrived or failed. openModal is true only when no open
 * route carries onBankSuccess in its params.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { AnalyticEvents } from '@/analytics/analyticsEventNames';
import { logEventDeprecated } from '@/analytics/analyticsLogging';
import { findOpenRoute } from '@/navigation/navigationService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { LineIcon } from '@/ui/icons/LineIcon';
import { LineIconName } from '@/ui/icons/LineIconName';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { Bubble } from '@/ui/pictures/Bubble';
import { Text, TextSize } from '@/ui/text/Text';
import { colors, rebrandColors } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { bankConnectCopy } from './bankConnectCopy';
import { connectBank, selectIsWaitingForToken } from './bankConnectSlice';

type Props = { label: string; style?: StyleProp<ViewStyle>; textStyle?: StyleProp<TextStyle> };

/** Starts the connection to a bank. */
export function PlaidWidget({ label, style, textStyle }: Props) {
  const dispatch = useAppDispatch();
  const isWaitingForToken = useAppSelector(selectIsWaitingForToken);
  // Needed beside isWaitingForToken, which the whole app shares: without it each mounted
  // PlaidWidget would show the connecting label as soon as one of them was pressed. It stays true
  // until the button unmounts, so it is the end of the wait in the store that brings the normal
  // label back.
  const [isPressed, setIsPressed] = useState(false);

  return (
    <Button
      label={isPressed && isWaitingForToken ? bankConnectCopy.BUTTON_LABEL_CONNECTING : label}
      onPress={() => {
        logEventDeprecated(AnalyticEvents.BANK_CONNECT_PLAID_WIDGET_PRESSED, {
          timestamp: new Date().toISOString(),
        });
        setIsPressed(true);
        // Who waits for the bank leads on from there, also from the page about security.
        dispatch(connectBank({ openModal: !findOpenRoute(({ params }) => params?.onBankSuccess) }));
      }}
      style={style}
      textStyle={textStyle}
    />
  );
}

export const ConnectBank = ({ label }: { label: string }) => (
  <View>
    <View style={styles.line}>
      <Bubble size={30} color={rebrandColors.black}>
        <SVGComponent
          name={SVGName.PADLOCK_WITH_CUTOUT}
          width={18}
          height={18}
          fillColor={rebrandColors.white}
        />
      </Bubble>
      <Text size={13} centered color={colors.darkGrey}>
        {bankConnectCopy.PLAID}
      </Text>
    </View>
    <PlaidWidget label={label} />
  </View>
);

/**
 * Recolours the button through style and textStyle, which PlaidWidget hands on to Button.
 * ConnectBank passes neither and so keeps the look that Button has by itself.
 */
export const ConnectBankOnDark = ({ label }: { label: string }) => (
  <View>
    <View style={styles.line}>
      <Bubble size={25} color={rebrandColors.white}>
        <LineIcon name={LineIconName.PADLOCK_LOCKED} size={14} color={rebrandColors.blue} />
      </Bubble>
      <Text size={TextSize.FOOTNOTE} color={rebrandColors.white}>
        {bankConnectCopy.PLAID}
      </Text>
    </View>
    <PlaidWidget label={label} style={styles.green} textStyle={styles.blueText} />
  </View>
);

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.XXS,
    marginBottom: Spacing.XS,
  },
  green: { backgroundColor: rebrandColors.green },
  blueText: { color: rebrandColors.blue },
});
