/*
 * Renders a touchable and an animated view with colours that can't be read, and checks that the
 * rest of their style survives.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Touchable } from '@/ui/buttons/Touchable';
import { Animated } from './css';

const moving = { transitionProperty: 'opacity' as const, transitionDuration: 100 };

it.each(['', null, '#12345', '341CFF', 'blurple', {}])('draws what has the colour %p without it', colour => {
  const style = { backgroundColor: colour as string, borderColor: 'red', borderWidth: 1 };
  render(
    <>
      <Touchable testID="pressed" style={[style]}>
        <Text>Still there</Text>
      </Touchable>
      <Animated.View testID="moved" style={[moving, [style]]} />
    </>,
  );
  for (const id of ['pressed', 'moved']) {
    // The border has to stay: only the fields whose own colour is unreadable are dropped, not the
    // whole style.
    expect(screen.getByTestId(id)).toHaveStyle({ borderColor: 'red', borderWidth: 1 });
    expect(screen.getByTestId(id)).not.toHaveStyle({ backgroundColor: colour as string });
  }
});
