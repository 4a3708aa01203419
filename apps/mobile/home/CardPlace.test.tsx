/*
 * Checks that CardPlace confines a card's failure to that card and draws it again on request.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from '../shared/views/Text';
import { CardPlace } from './CardPlace';

// Jest lifts this call above the imports, so the factory fetches the store with require.
jest.mock('../shared/device/keyValueStore', () => ({
  keyValueStore: require('../shared/testing/memoryStore').memoryStore,
}));

test('a card that fails is missing alone, and can be tried again', () => {
  // React reports caught render errors through console.error; this keeps the expected one out of
  // the output.
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  let broken = true;
  const Card = () => {
    if (broken) throw new Error('broken card');
    return <Text>7小时25分</Text>;
  };
  render(
    <>
      <CardPlace fallback={null}>
        <Card />
      </CardPlace>
      <Text>今日餐食</Text>
    </>,
  );
  expect(screen.getByText('今日餐食')).toBeTruthy();
  // Card reads this while rendering, so it has to change before the press.
  broken = false;
  fireEvent.press(screen.getByText('重试'));
  expect(screen.getByText('7小时25分')).toBeTruthy();
  logged.mockRestore();
});
