import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

/** In milliseconds. Taps that follow each other faster are one. */
const DOUBLE_TAP = 500;

/**
 * Lies over a sheet that has just opened, or is about to leave: the second tap on what led there must choose nothing.
 * Keyboards and screen readers pass it by.
 */
export function TapShield({ isLeaving = false }) {
  const [isNew, setIsNew] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsNew(false), DOUBLE_TAP);
    return () => clearTimeout(timer);
  }, []);
  if (!isNew && !isLeaving) return null;
  return <View style={StyleSheet.absoluteFill} pointerEvents="auto" onStartShouldSetResponder={() => true} />;
}

/**
 * For a drawer with a route of its own. An answer may take that away while it can still be seen: a late tap would ask
 * once more. A sheet that lies over all pages, whatever opens beneath it, must stay open to taps.
 */
export function DrawerShield() {
  const navigation = useContext(NavigationContext);
  const [isInFront, setIsInFront] = useState(true);
  useEffect(() => {
    const stops = [
      navigation?.addListener('blur', () => setIsInFront(false)),
      navigation?.addListener('focus', () => setIsInFront(true)),
    ];
    return () => {
      for (const stop of stops) stop?.();
    };
  }, [navigation]);
  return <TapShield isLeaving={!isInFront} />;
}
