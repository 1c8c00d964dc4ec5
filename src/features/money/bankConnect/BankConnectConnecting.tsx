/*
 * Shows a fixed picture and heading while the connection is being made. It takes no props,
 * dispatches nothing and asks for no back or close button, so it stays until the stage in the
 * store changes. The polite live region lets a screen reader announce the heading without cutting
 * off current speech.
 */
import { StyleSheet } from 'react-native';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { Header, HeaderWeight } from '@/ui/text/Header';
import { colorRoles } from '@/ui/tokens/colors';
import { Spacing } from '@/ui/tokens/spacing';
import { bankConnectCopy } from './bankConnectCopy';
import { StagePage } from './StagePage';

/** While the backend makes a login of what the user has linked. */
export const BankConnectConnecting = () => (
  <StagePage backgroundColor={colorRoles.background.lightWaiting} contentStyle={styles.content}>
    <Image name={ImageName.MOUTH_WITH_HEARTS} width={181} height={158} />
    <Header
      uppercase
      weight={HeaderWeight.BOLD}
      size={72}
      lineHeight={72}
      color={colorRoles.content.waiting}
      accessibilityLiveRegion="polite"
    >
      {bankConnectCopy.BankConnect.BANK_CONNECT_CONNECTING.HEADER}
    </Header>
  </StagePage>
);

const styles = StyleSheet.create({ content: { gap: Spacing.M, padding: Spacing.S, paddingTop: Spacing.XL } });
