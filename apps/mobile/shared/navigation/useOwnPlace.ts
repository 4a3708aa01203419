import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import type { RouteName, Routes } from './routes';

/**
 * For a screen that moves on by itself, maybe while another one lies over it: these moves change
 * its own place in the stack and leave the others alone.
 */
export function useOwnPlace() {
  const navigation = useNavigation();
  const { key: source } = useRoute();
  const move = (action: ReturnType<typeof StackActions.replace | typeof StackActions.pop>) =>
    navigation.dispatch({ ...action, source, target: navigation.getState()?.key });
  return {
    replace: <Name extends RouteName>(name: Name, params: Routes[Name]) =>
      move(StackActions.replace(name, params as object)),
    leave: () => move(StackActions.pop()),
  };
}
