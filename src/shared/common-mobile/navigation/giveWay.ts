import {
  CommonActions,
  StackActions,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native'

/**
 * For a screen on which only a link or a notification lands: leaves its place to a screen of another stack. Where that
 * stack lies open below it is gone back to, so that what runs there, such as a call, isn't begun a second time.
 */
export function giveWay(
  navigation: Pick<NavigationProp<ParamListBase>, 'dispatch' | 'getState'>,
  stack: string,
  inner: { screen: string; params: object },
) {
  const isOpen = navigation.getState().routes.some(({ name }) => name === stack)
  // Replaced by the inner screen's plain name, this route would stay below it.
  const opening = isOpen ? CommonActions.navigate(stack, inner) : StackActions.replace(stack, inner)
  navigation.dispatch(opening)
}
