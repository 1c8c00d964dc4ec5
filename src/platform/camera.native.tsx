import { View } from 'react-native';
import type { Camera, FrontCameraProps } from './camera';

/** As long as the camera's kit is not part of the app. */
export const camera: Camera = { requestPermission: async () => 'unavailable' };

export const FrontCamera = ({ style }: FrontCameraProps) => <View style={style} />;
