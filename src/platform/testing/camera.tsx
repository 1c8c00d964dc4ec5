import { View } from 'react-native';
import type { FrontCameraProps } from '../camera';

/** Stands where the live picture would be. A test reads its `props`, and fires "recorded" and "error". */
export const FrontCamera = (props: FrontCameraProps) => <View testID="front-camera" {...props} />;
