/*
 * Shows the loading animations, with their variants side by side. Most of them run from the moment
 * the page is drawn; the coin animation is the exception and is mounted only once its button has
 * been pressed. ChatTyping lends its own styles to this page, imported as typing to keep them
 * apart from the local ones, so that the single loading elements get the same box as the complete
 * component.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { AnimatedCoinStack } from '@/ui/spinners/AnimatedCoinStack';
import {
  ChatTyping,
  LoadingElementBlack,
  LoadingElementWhite,
  styles as typing,
} from '@/ui/spinners/ChatTyping';
import { DashboardSpinner, Spinner } from '@/ui/spinners/DashboardSpinner';
import { LoadingCoinAnimationTemplate } from '@/ui/spinners/LoadingCoinAnimationTemplate';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { UpsellSpinner } from '@/ui/spinners/UpsellSpinner';
import { Text, TextWeight } from '@/ui/text/Text';
import { rebrandColors } from '@/ui/tokens/colors';
import { Example } from './Example';

/**
 * Used by the second LoadingSpinner alone. The keypaths are identifiers and not text for display,
 * so they can't be reworded freely. Being outside the component, the list stays the same object
 * across renders.
 */
const recoloured = [
  { keypath: 'green ring 1', color: rebrandColors.blueTint3 },
  { keypath: 'flamingo ring 1', color: rebrandColors.blue },
  { keypath: 'flamingo ring 2', color: rebrandColors.blueTint1 },
  { keypath: 'flamingo ring 3', color: rebrandColors.blueTint2 },
];

export default function Spinners() {
  // Set by the Verify button and not reset on this page, so the coin animation stays until the
  // page is mounted anew.
  const [isCovered, setIsCovered] = useState(false);

  // DashboardSpinner appears twice to show both placements: inside a module next to its text, and
  // directly in the row with displayBlock. In the last example a false isCovered serves as the
  // style too; React Native ignores false there, so the box keeps its natural height until the
  // press and then becomes 600 high.
  return (
    <>
      <Example name="LoadingSpinner" note="Normal, recoloured, alternate">
        <View style={styles.row}>
          <LoadingSpinner style={styles.spinner} />
          <LoadingSpinner style={styles.spinner} colorFilters={recoloured} />
          <LoadingSpinner style={styles.spinner} isAlternate />
        </View>
      </Example>
      <Example name="Spinner, DashboardSpinner" note="By itself, over a module, and in the flow of a page">
        <View style={styles.row}>
          <Spinner style={styles.spinner} />
          <View style={styles.module}>
            <Text>A module that loads anew</Text>
            <DashboardSpinner isLoading />
          </View>
          <DashboardSpinner isLoading displayBlock />
        </View>
      </Example>
      <Example name="ChatTyping, LoadingElement" note="Usual, white and black">
        <View style={styles.row}>
          <ChatTyping />
          <View style={[typing.animation, styles.dark]}>
            <LoadingElementWhite />
          </View>
          <View style={typing.animation}>
            <LoadingElementBlack />
          </View>
        </View>
      </Example>
      <Example name="UpsellSpinner" note="Usual, 66 points in green">
        <View style={styles.row}>
          <UpsellSpinner>
            <Text weight={TextWeight.BOLD}>-50%</Text>
          </UpsellSpinner>
          <UpsellSpinner size={66} color={rebrandColors.green}>
            <Text weight={TextWeight.BOLD}>+£50</Text>
          </UpsellSpinner>
        </View>
      </Example>
      <Example name="AnimatedCoinStack">
        <AnimatedCoinStack height={160} />
      </Example>
      <Example name="LoadingCoinAnimationTemplate">
        <View style={isCovered && styles.covered}>
          <Button label="Verify" onPress={() => setIsCovered(true)} />
          {isCovered && <LoadingCoinAnimationTemplate />}
        </View>
      </Example>
    </>
  );
}

/**
 * The dark background belongs to the white loading element, which would hardly show on a light
 * page. The minHeight of module leaves the spinner some room even though the module holds a single
 * line of text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 16 },
  spinner: { width: 50, height: 50 },
  module: { padding: 16, minHeight: 72, borderRadius: 12, backgroundColor: rebrandColors.trustyBlue },
  dark: { backgroundColor: rebrandColors.bullishBlue, borderRadius: 16 },
  covered: { height: 600 },
});
