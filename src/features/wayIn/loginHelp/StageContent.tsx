/*
 * Gives the stages of the login drawer a common look and a common way of logging taps. A stage
 * wraps its body in the scrolling container, which puts the header first and spaces the children
 * evenly.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticsEventAction } from '@/analytics/analyticsEnums';
import { logActionEvent } from '@/analytics/analyticsLogging';
import { Routes } from '@/navigation/routes';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import type { LoginDrawerStage } from './loginDrawerStage';

/**
 * Action and route are filled in once; callers add the name of the control and the details, among
 * them their stage key.
 */
export const logTap = logActionEvent(AnalyticsEventAction.TAPPED, Routes.LoginDrawer);

type Props = { stageKey: LoginDrawerStage; header: string; children: ReactNode };

/**
 * The test ID derives from the stage key: 'cs_info' becomes 'cs_info_content'.
 */
export const StageContent = ({ stageKey, header, children }: Props) => (
  <ScrollView testID={`${stageKey}_content`} contentContainerStyle={styles.content}>
    <Header size={TextSize.LARGE_TITLE} weight={HeaderWeight.BOLD}>
      {header}
    </Header>
    {children}
  </ScrollView>
);

/** A short heading over a line or two. */
export const Hint = ({ header, text }: { header: string; text: string }) => (
  <View>
    <Text size={TextSize.BODY} lineHeight={22} weight={TextWeight.BOLD}>
      {header}
    </Text>
    <Text size={TextSize.BODY} lineHeight={22}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({ content: { gap: Spacing.S, paddingBottom: Spacing.S } });
