/*
 * Collects the last four digits of the social security number together with the consent to two
 * sets of terms, then asks for the payments user to be created. The digits are held in the wallet
 * slice, where the worker picks them up, while the two ticks are state of this page. The button
 * opens up once four digits are there, both ticks are set and no wallet request is loading.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { externalLinks, externalURL } from '@/notices/externalLinks';
import { openWebviewURL } from '@/notices/webview';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { Button } from '@/ui/buttons/Button';
import { Spacing } from '@/ui/tokens/spacing';
import { walletCopy } from '../walletCopy';
import { WalletLogAction, WalletSetupStage } from '../walletEnums';
import { selectIsWalletLoading, selectSSN, submitCreateDwollaUser } from '../walletSlice';
import { FormPage } from './FormPage';
import { SSNField } from './SSNField';
import { TermsCheckboxRow } from './TermsCheckboxRow';
import { useWalletLog } from './useWalletLog';

const copy = walletCopy[WalletSetupStage.SSN_LAST_4];
const LENGTH = 4;

/** Enough of the social security number to find most people, and the terms of those who keep the wallet. */
export default function WalletSetupSSNLast4Screen() {
  const dispatch = useAppDispatch();
  const { log } = useWalletLog(WalletSetupStage.SSN_LAST_4);
  const isLoading = useAppSelector(selectIsWalletLoading);
  const isComplete = useAppSelector(state => selectSSN(state).length === LENGTH);
  // Both ticks start unset and last as long as the page stays mounted, so a newly mounted page
  // asks for both again.
  const [hasAgreed, setHasAgreed] = useState({ fenu: false, dwolla: false });

  // Returns the handler instead of running it, so it can be called while rendering: the log entry
  // and the web view come with the press.
  const open = (url: string) => () => {
    log(WalletLogAction.OPEN_TERMS_PAGE, { url });
    dispatch(openWebviewURL({ url }));
  };
  // Works from the former state, so quick presses build on each other. From both false,
  // toggle('fenu') gives fenu true and leaves dwolla false; a second press takes it back.
  const toggle = (whose: keyof typeof hasAgreed) => () =>
    setHasAgreed(former => ({ ...former, [whose]: !former[whose] }));
  const submit = () => {
    log(WalletLogAction.SUBMIT);
    dispatch(submitCreateDwollaUser.request());
  };

  return (
    <FormPage
      hasCloseButton
      hasBackButton
      heading={copy.HEADER}
      subheading={copy.SUBHEADER}
      FixedFooter={
        <View style={styles.footer}>
          <TermsCheckboxRow
            text={copy.FENU_TERMS}
            isSelected={hasAgreed.fenu}
            onPress={toggle('fenu')}
            onTermsPress={open(externalLinks(externalURL.TERMS))}
            onPrivacyPress={open(externalLinks(externalURL.PRIVACY))}
          />
          <TermsCheckboxRow
            text={copy.DWOLLA_TERMS}
            isSelected={hasAgreed.dwolla}
            onPress={toggle('dwolla')}
            onTermsPress={open(externalURL.DWOLLA_TERMS)}
            onPrivacyPress={open(externalURL.DWOLLA_PRIVACY)}
          />
          <Button
            label={copy.BUTTON}
            disabled={!isComplete || !hasAgreed.fenu || !hasAgreed.dwolla || isLoading}
            isLoading={isLoading}
            onPress={submit}
          />
        </View>
      }
    >
      <SSNField label={copy.LABEL} placeholder={copy.PLACEHOLDER} length={LENGTH} note={copy.SAFE} />
    </FormPage>
  );
}

const styles = StyleSheet.create({ footer: { gap: Spacing.XXS } });
