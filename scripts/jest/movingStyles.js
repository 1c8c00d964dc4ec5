const { StyleSheet } = require('react-native');
const { default: AnimatedComponent } = jest.requireActual(
  'react-native-reanimated/lib/module/css/component/AnimatedComponent',
);
const { stylePropsBuilder } = require('react-native-reanimated/lib/module/common');

/** Phones read the whole style of what it moves, and throw for a colour that is none. The library leaves that out here. */
module.exports = {
  __esModule: true,
  default: class extends AnimatedComponent {
    _updateStyles(props) {
      super._updateStyles(props);
      const style = StyleSheet.flatten(props.style) ?? {};
      if (Object.keys(style).some(name => /^(transition|animation)/.test(name)))
        stylePropsBuilder.build(style);
    }
  },
};
