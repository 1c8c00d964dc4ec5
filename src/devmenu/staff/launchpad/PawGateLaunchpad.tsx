/*
 * Offers named groups of buttons that each run a launch function, and below them a picker with all
 * routes. The text in the filter goes through filterGroups, which yields the groups to draw. Each
 * launch function receives the same launcher, made of the navigation calls, dispatch and a loan's
 * id, so the groups themselves need no hooks. The term is kept in the page and copied to the store
 * if the setting asks for it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { selectSalaryAdvanceHistory } from '@/features/advances/salaryAdvance/salaryAdvanceSlice';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { type RouteName, Routes } from '@/navigation/routes';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { setUsedRouteDropDown } from '@/state/shared/actions';
import { getState } from '@/state/store';
import { SecondaryRoundedSmallButton } from '@/ui/buttons/Button';
import { InputField } from '@/ui/fields/InputField';
import { PickerField } from '@/ui/fields/PickerField';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { Text, TextSize } from '@/ui/text/Text';
import { Spacing } from '@/ui/tokens/spacing';
import { setLaunchpadFilterTerm } from '../../pawGateActions';
import { selectLaunchpadFilterTerm, selectPersistLaunchpadFilterTerm } from '../../pawGateSlice';
import { MenuPage } from '../MenuPage';
import { pawGateCopy as copy } from '../pawGateCopy';
import { useFinalChoice } from '../useFinalChoice';
import type { Launcher } from './launcher';
import { filterGroups } from './launchpadGroups';

/**
 * Built once while the module loads, so the picker gets the same array on each render.
 */
const everyRoute = Object.values(Routes).map(route => ({ label: route, value: route }));

/** Opens any page, without the way that leads there. */
export default function PawGateLaunchpad({ navigation }: ScreenProps<'PawGateLaunchpad'>) {
  const dispatch = useAppDispatch();
  const isTermKept = useAppSelector(selectPersistLaunchpadFilterTerm);
  // Read once and without a subscription: the page itself writes this value while one types, and
  // the field needs it just as a start.
  const [firstTerm] = useState(() => selectLaunchpadFilterTerm(getState()));
  const [term, setTerm] = useState(firstTerm);
  // Asks for a single entry. The comparison by id avoids a new render when the selector returns
  // another array with the same advance in it.
  const [latestAdvance] = useAppSelector(state => selectSalaryAdvanceHistory(state, 1), haveSameId);
  const { navigate, replace } = navigation;
  // With no advance in the history, the buttons still get an id, the fixed one.
  const launcher: Launcher = { navigate, replace, dispatch, loanId: latestAdvance?.id ?? '1234' };

  const filter = (text: string) => {
    setTerm(text);
    if (isTermKept) dispatch(setLaunchpadFilterTerm(text));
  };
  // The result is spread into the picker below. The empty object means that a page finds
  // parameters to destructure, though each of them is missing, so a page that needs one may still
  // fail.
  const routeChoice = useFinalChoice((route: RouteName) => {
    navigate(route, {});
    dispatch(setUsedRouteDropDown());
  });
  return (
    <MenuPage title={copy.LAUNCHPAD}>
      <InputField
        label="Filter"
        placeholder="Filter"
        defaultValue={firstTerm}
        autoFocus={1}
        autoCorrect={false}
        onChangeText={filter}
      />
      {filterGroups(term).map(({ name, buttons }) => (
        <View key={name} style={styles.group}>
          <Header centered uppercase weight={HeaderWeight.BLACK} size={16}>
            {name}
          </Header>
          {buttons.map(([label, launch, fyi], index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: some have the same label
            <View key={index} style={styles.button}>
              <SecondaryRoundedSmallButton label={label} onPress={() => launch(launcher)} />
              {fyi && (
                <Text centered size={TextSize.FOOTNOTE}>
                  {fyi}
                </Text>
              )}
            </View>
          ))}
        </View>
      ))}
      <PickerField
        label="All routes selector (experimental! may crash)"
        items={everyRoute}
        {...routeChoice}
      />
    </MenuPage>
  );
}

/**
 * Two empty lists count as the same, since both ids are undefined. Other changes to the same
 * advance cause no new render, which is enough as long as the page reads nothing but the id.
 */
const haveSameId = (a: { id?: unknown }[], b: { id?: unknown }[]) => a[0]?.id === b[0]?.id;

const styles = StyleSheet.create({
  group: { gap: Spacing.XXS, marginBottom: Spacing.XXXS },
  button: { gap: Spacing.XXS },
});
