/*
 * Looks up whether a chosen deployment holds an update of the app's scripts and installs it on
 * request. The choice starts with the key from the route, if there is one, and changes with the
 * picker; usePendingUpdate checks each new choice. A found update brings its description and the
 * footer's button, which runs install. If that fails, a snackbar says so and the button can be
 * used again.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { buildConfig } from '@/config/buildConfig';
import { SyncStatus } from '@/config/syncStatus';
import type { ScreenProps } from '@/navigation/navigationHooks';
import { SnackbarPosition, SnackbarType, snackbarShow } from '@/notices/snackbarsSlice';
import { type PendingUpdate, updates } from '@/platform/updates';
import { platformUtils } from '@/state/deviceInformation';
import { useAppDispatch } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { PickerField } from '@/ui/fields/PickerField';
import { LoadingSpinner } from '@/ui/spinners/LoadingSpinner';
import { Text, TextSize, TextWeight } from '@/ui/text/Text';
import { timeout } from '@/utils/timeout';
import { MenuPage } from '../MenuPage';
import { pawGateCopy as copy } from '../pawGateCopy';

/**
 * Adds this screen's parameters to the shared route types, which is what
 * ScreenProps<'CodePushScreen'> below relies on. Both are optional, because the menu opens the
 * page without naming a deployment.
 */
declare module '@/navigation/routes' {
  interface RouteParams {
    CodePushScreen: { deploymentName?: string; deploymentKey?: string };
  }
}

/** Milliseconds. */
const LONGEST_CHECK = 20_000;

/** What a deployment holds; an answer for another one than the chosen one is nobody's. */
function usePendingUpdate(deployment?: string) {
  const [answer, setAnswer] = useState<{ deployment: string; found: PendingUpdate | null }>();
  useEffect(() => {
    if (!deployment) return;
    let isWanted = true;
    // A check that fails counts as no update, so the page shows the same text for both. The race
    // limits how long the answer is waited for: whichever settles first decides, and a result of
    // undefined is stored as null.
    const check = updates.check(deployment).catch(() => null);
    Promise.race([check, timeout(LONGEST_CHECK)]).then(found => {
      if (isWanted) setAnswer({ deployment, found: found ?? null });
    });
    // Runs when the choice changes or the page closes. The check itself isn't cancelled; its late
    // answer is merely dropped, so it can't overwrite that of a newer choice.
    return () => {
      isWanted = false;
    };
  }, [deployment]);
  // Derived, not stored, so it is right in the very render in which the choice changes. Going from
  // A to B, the answer still carries A: isChecking is true at once, and A's update isn't offered
  // for B while B's answer is pending.
  const isChecking = Boolean(deployment) && answer?.deployment !== deployment;
  return { isChecking, found: isChecking ? null : answer?.found };
}

/**
 * Resolves to whether the update was installed and doesn't reject when the sync does, so the
 * caller has one result to look at.
 */
async function install(deployment: string) {
  let isInstalled = false;
  // The status can be reported several times. Once UPDATE_INSTALLED has been seen, ||= keeps the
  // result true whatever status follows.
  const onStatus = (status: SyncStatus) => {
    isInstalled ||= status === SyncStatus.UPDATE_INSTALLED;
  };
  // The error is swallowed because isInstalled already tells the outcome: a sync that rejects
  // before reporting an installation gives false.
  await updates.sync('IMMEDIATE', onStatus, () => {}, deployment).catch(() => {});
  return isInstalled;
}

/** Replaces the app's scripts by those of another deployment. */
export default function CodePushScreen({ route }: ScreenProps<'CodePushScreen'>) {
  const { deploymentName, deploymentKey } = route.params ?? {};
  const dispatch = useAppDispatch();
  // Without a key from the route nothing is chosen, and no check runs until the picker is used.
  const [deployment, setDeployment] = useState(deploymentKey);
  const [isInstalling, setIsInstalling] = useState(false);
  const { isChecking, found } = usePendingUpdate(deployment);

  // Each platform has a deployment key of its own, while the picker shows the same name for both.
  const own = platformUtils.isAndroid()
    ? buildConfig.CODE_PUSH_DEFAULT_DEPLOYMENT_KEY_ANDROID
    : buildConfig.CODE_PUSH_DEFAULT_DEPLOYMENT_KEY_IOS;
  const downloadAndInstall = async () => {
    if (!found || !deployment) return;
    setIsInstalling(true);
    // Success returns early, so isInstalling stays true and no message appears. The lines below
    // are for failure alone.
    if (await install(deployment)) return;
    setIsInstalling(false);
    dispatch(
      snackbarShow({
        type: SnackbarType.ERROR,
        position: SnackbarPosition.ABOVE,
        text: 'Opps, something went wrong',
      }),
    );
  };
  return (
    <MenuPage
      title={copy.CODEPUSH_SCREEN_TITLE}
      footer={
        found && (
          <Button
            label={copy.CODEPUSH_SCREEN_DOWNLOAD_BUTTON}
            isLoading={isInstalling}
            onPress={downloadAndInstall}
          />
        )
      }
    >
      <Text centered size={TextSize.HEADLINE} weight={TextWeight.BOLD}>
        {copy.CODEPUSH_SCREEN_HEADER}
      </Text>
      <PickerField
        label={copy.CODEPUSH_SCREEN_SELECTOR_LABEL}
        placeholder={{ label: copy.CODEPUSH_SCREEN_SELECTOR_PLACEHOLDER }}
        items={[
          { label: buildConfig.CODE_PUSH_DEFAULT_DEPLOYMENT_NAME, value: own },
          ...(deploymentName ? [{ label: deploymentName, value: deploymentKey }] : []),
        ]}
        value={deployment}
        onValueChange={setDeployment}
        wrapperStyle={styles.selector}
      />
      {isChecking && <LoadingSpinner isAlternate style={styles.spinner} />}
      {found && (
        <>
          <Text size={TextSize.BODY} weight={TextWeight.BOLD}>
            {copy.CODEPUSH_SCREEN_UPDATE_TITLE}
          </Text>
          <Text size={TextSize.BODY}>{found.description}</Text>
        </>
      )}
      {deployment && !isChecking && !found && (
        <Text size={TextSize.BODY}>{copy.CODEPUSH_SCREEN_NO_UPDATE}</Text>
      )}
    </MenuPage>
  );
}

const styles = StyleSheet.create({
  selector: { marginBottom: 8 },
  spinner: { width: 50, height: 50, alignSelf: 'center' },
});
