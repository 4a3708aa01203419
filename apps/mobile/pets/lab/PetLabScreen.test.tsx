/*
 * Walks through the lab as a user would, from filtering to opening and choosing a look, with only
 * storage, session and server replaced. The real query client, dialogs and navigation take part,
 * so the test also covers the reload after a choice.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { cleanup, fireEvent, render, screen, within } from '@testing-library/react-native';
import { apiClient } from '../../shared/apiClient';
import { DialogProvider } from '../../shared/overlays/DialogProvider';
import { OverlayHost } from '../../shared/overlays/OverlayHost';
import PetLabScreen from './PetLabScreen';

// Jest lifts these mocks above the imports, so the factory has to require the memory store itself.
jest.mock('../../shared/device/keyValueStore', () => ({
  keyValueStore: require('../../shared/testing/memoryStore').memoryStore,
}));
jest.mock('../../shared/session/AuthProvider', () => ({ useAuth: () => ({}) }));
jest.mock('../../shared/apiClient', () => ({
  apiClient: { getPetSummary: jest.fn(), selectPetAppearance: jest.fn() },
}));

const Stack = createNativeStackNavigator();
/**
 * Without retries a failed query shows at once instead of outlasting the test.
 */
const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });

afterEach(() => {
  cleanup();
  // The client is shared by the whole module, so a cached pet would otherwise carry over into a
  // later test.
  client.clear();
});

/**
 * The screen needs each of these providers around it: queries, overlays, dialogs and navigation.
 */
function openLab() {
  render(
    <QueryClientProvider client={client}>
      <OverlayHost>
        <DialogProvider>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen name="Lab" component={PetLabScreen} />
            </Stack.Navigator>
          </NavigationContainer>
        </DialogProvider>
      </OverlayHost>
    </QueryClientProvider>,
  );
}

test('looks are filtered, opened and chosen', async () => {
  const offered = { id: 'berry-cat', pet_seed: 'b2', name: '喵喵', color: 'berry', score: 95 };
  const pet = { name: '禾禾', pet_seed: 'a1', color: 'mint', selection_candidates: [offered] };
  jest.mocked(apiClient.getPetSummary).mockResolvedValue({ pet });
  openLab();
  // Waits for the mocked summary to arrive; the offered look comes from it.
  expect(await screen.findByText('当前筛选 34 种')).toBeOnTheScreen();

  // Searching within the colour row keeps the press away from the same word elsewhere on the
  // screen.
  const colors = screen.getByLabelText('颜色');
  fireEvent.press(within(colors).getByText('莓果'));
  // Four samples, and the one on offer.
  expect(screen.getByText('当前筛选 5 种')).toBeOnTheScreen();

  // This label belongs to the upper part of the card, which opens the details without choosing.
  fireEvent.press(screen.getByLabelText('查看喵喵'));
  expect(await screen.findByText('组合 ID：berry-cat')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('关闭详情'));

  // Set before the press, so that the fetch following the choice already gets the new name.
  jest.mocked(apiClient.getPetSummary).mockResolvedValue({ pet: { ...pet, name: '新禾禾' } });
  fireEvent.press(await screen.findByText('选择这个'));
  expect(await screen.findByText('外观已更新')).toBeOnTheScreen();
  expect(apiClient.selectPetAppearance).toHaveBeenCalledWith('berry-cat');
  fireEvent.press(screen.getByText('知道了'));
  // The new name exists only in the second answer, so seeing it proves that the pet was fetched
  // again.
  expect(await screen.findByText('新禾禾')).toBeOnTheScreen();
});
