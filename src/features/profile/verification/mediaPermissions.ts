// Other systems than Android ask by themselves, when the camera or the microphone is first used.

export const requestCameraPermission = async () => false;
export const requestRecordAudioPermission = async () => false;
