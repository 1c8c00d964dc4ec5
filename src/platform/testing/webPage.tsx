import { View } from 'react-native';
import type { WebPageProps } from '../webPage';

/** Stands where the page would be. A test reads its `props`, and fires what the page does: "message", "loadEnd". */
export const WebPage = (props: WebPageProps) => <View testID="web-page" {...props} />;
