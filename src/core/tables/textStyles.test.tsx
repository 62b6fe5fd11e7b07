/*
 * Renders a text, a nested one, an animated one and an input without setting `allowFontScaling`,
 * and expects it to be false on all four.
 */
import { render, screen } from '@testing-library/react-native';
import { Animated, Text, TextInput } from 'react-native';

test("no text grows with the phone's own text size", () => {
  render(
    <>
      <Text testID="text">
        in a text <Text testID="part">another</Text>
      </Text>
      <Animated.Text testID="moving">on its way</Animated.Text>
      <TextInput testID="field" />
    </>,
  );
  for (const id of ['text', 'part', 'moving', 'field']) {
    expect(screen.getByTestId(id).props).toMatchObject({ allowFontScaling: false });
  }
});
