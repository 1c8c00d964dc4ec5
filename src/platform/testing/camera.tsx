import { View } from 'react-native';
import type { BackCameraProps, FrontCameraProps } from '../camera';

/** Stands where the live picture would be. A test reads its `props`, and fires "recorded" and "error". */
export const FrontCamera = (props: FrontCameraProps) => <View testID="front-camera" {...props} />;

/** As the one in front: it fires "taken", "error" and "missing". */
export const BackCamera = (props: BackCameraProps) => <View testID="back-camera" {...props} />;
