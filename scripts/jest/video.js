const { useMemo } = require('react');
const { View } = require('react-native');

/** A player is an object of the phone's own: here, nothing ever plays. */
const createPlayer = () => ({
  duration: 0,
  play() {},
  pause() {},
  addListener: () => ({ remove() {} }),
});

exports.VideoView = View;
exports.useVideoPlayer = (source, prepare) =>
  useMemo(() => {
    const player = createPlayer();
    prepare?.(player);
    return player;
  }, [source]);
