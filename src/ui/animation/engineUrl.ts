import { Asset } from 'expo-asset';

/** Where the browser finds the engine of the Lottie player: the app brings it along. */
export default Asset.fromModule(require('@lottiefiles/dotlottie-web/dist/dotlottie-player.wasm')).uri;
