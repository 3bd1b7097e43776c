import { StackActions, useNavigation, useRoute } from '@react-navigation/native'

/**
 * Unlike `goBack`, this closes its own screen whatever has opened or closed in the meantime, and does nothing the
 * second time. `alsoBelow` names screens that go with it, the uppermost first, as far as
 * they lie right below. Gives whether it closed.
 */
export function useCloseScreen(...alsoBelow: (string | undefined)[]) {
  const navigation = useNavigation()
  const { key } = useRoute()
  return () => {
    const stack = navigation.getState()
    const index = stack?.routes.findIndex((route) => route.key === key) ?? -1
    if (!stack || index < 1) return false
    let count = 1
    for (const name of alsoBelow) if (stack.routes[index - count]?.name === name) count++
    // A stack keeps its first screen, so that one goes by closing the stack itself.
    if (count > index) navigation.getParent()?.goBack()
    else navigation.dispatch({ ...StackActions.pop(count), source: key, target: stack.key })
    return true
  }
}
