/*
 * Shows a horizontal row of share buttons, one for each known app that is both found on the device
 * and given a handler, followed by a button for everything else. The apps are looked up once after
 * mounting and kept in state, so the row starts with the last button alone and grows when the
 * answer arrives. It shares nothing itself: a press goes straight to the handler from the props.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { pictureSharing, type SharingApp } from '@/platform/pictureSharing';
import { IconButton } from '@/ui/buttons/IconButton';
import { SVGComponent } from '@/ui/icons/SVGComponent';
import { SVGName } from '@/ui/icons/SVGName';
import { ImageName } from '@/ui/pictures/generated/pictureTable';
import { Image } from '@/ui/pictures/Image';
import { TextWeight } from '@/ui/text/Text';
import { colors } from '@/ui/tokens/colors';
import { Radii, Spacing } from '@/ui/tokens/spacing';
import { sharedStrings } from '@/utils/copy';

type Press = () => void;
/**
 * Leaving out an optional handler removes its button. The last one is required, so the row is
 * never empty.
 */
type Props = {
  instagramOnPress?: Press;
  facebookOnPress?: Press;
  emailOnPress?: Press;
  moreActionOnPress: Press;
};

const { INSTAGRAM_BUTTON, FACEBOOK_BUTTON, MAIL_BUTTON, GMAIL_BUTTON, MORE_BUTTON } =
  sharedStrings.SHARE_OPTIONS;
/**
 * Also the size of the frame around the ellipsis, so that it lines up with the app pictures.
 */
const ICON = 40;

/** The apps that take a picture, as far as they are there, and the way to all others. */
export function FenuShareActions({
  instagramOnPress,
  facebookOnPress,
  emailOnPress,
  moreActionOnPress,
}: Props) {
  const [apps, setApps] = useState<readonly SharingApp[]>([]);
  useEffect(() => {
    // A failed search is swallowed on purpose of the empty list: apps stays as it is, and the last
    // button still works.
    pictureSharing.findApps().then(setApps, () => {});
  }, []);
  // The order here is the order on screen. Mail and Gmail have the same handler, so with both apps
  // found there are two buttons that do the same.
  const targets: [SharingApp, string, ImageName, Press?][] = [
    ['instagram', INSTAGRAM_BUTTON, ImageName.INSTAGRAM, instagramOnPress],
    ['facebook', FACEBOOK_BUTTON, ImageName.FACEBOOK, facebookOnPress],
    ['mail', MAIL_BUTTON, ImageName.IOS_MAIL, emailOnPress],
    ['gmail', GMAIL_BUTTON, ImageName.GMAIL, emailOnPress],
  ];
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {targets.map(
        ([app, label, picture, press]) =>
          press &&
          apps.includes(app) && (
            <Target
              key={app}
              label={label}
              icon={<Image name={picture} width={ICON} height={ICON} />}
              onPress={press}
            />
          ),
      )}
      <Target
        label={MORE_BUTTON}
        icon={
          <View style={styles.more}>
            <SVGComponent name={SVGName.ELIPSES_CIRCLE} width={24} height={24} fillColor={colors.black} />
          </View>
        }
        onPress={moreActionOnPress}
      />
    </ScrollView>
  );
}

/**
 * The props are spread first, so the fixed look below them can't be overridden by a caller.
 */
const Target = (props: { label: string; icon: ReactNode; onPress: Press }) => (
  <IconButton
    {...props}
    isRounded
    labelStyle={{ weight: TextWeight.MEDIUM }}
    iconWrapperStyle={styles.icon}
    style={styles.target}
  />
);

const styles = StyleSheet.create({
  row: { gap: Spacing.XXS, paddingHorizontal: Spacing.L, paddingTop: 20, paddingBottom: Spacing.L },
  target: {
    width: 100,
    height: 80,
    flexDirection: 'column',
    justifyContent: 'center',
    backgroundColor: '#FDFBFF',
  },
  icon: { padding: 0 },
  more: {
    width: ICON,
    height: ICON,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'rgba(0, 0, 0, 0.56)',
    borderRadius: Radii.M,
  },
});
