import { CommonActions, StackActions, useRoute, type NavigationAction } from '@react-navigation/native'
import { useMemo } from 'react'
import { useFrNavigation } from '../../../typed'
import type { Step } from './steps'

/** Moves among the test's own steps, also while something else covers them. Once the test is closed it does nothing. */
export function useStack() {
  const navigation = useFrNavigation()
  const { key } = useRoute()

  return useMemo(() => {
    const stack = () => navigation.getState().routes.find((route) => route.key === key)?.state

    function move(action: NavigationAction) {
      const target = stack()?.key
      // Otherwise `replace` would look for this flow's own route among the steps.
      if (target) navigation.dispatch({ ...action, target, source: undefined })
    }

    return {
      front(): Step | undefined {
        const { routes = [], index = routes.length - 1 } = stack() ?? {}
        return routes[index]?.name as Step | undefined
      },
      /** Returns to a step that is open already. */
      open: (step: Step) => move(CommonActions.navigate(step)),
      replace: (step: Step) => move(StackActions.replace(step)),
      /** Back then leads to the introduction, and not into a test that is over. */
      endWith(step: Step) {
        const first = stack()?.routes.find(({ name }) => name === 'AcuityIntroduction')
        const routes = [{ key: first?.key, name: 'AcuityIntroduction' }, { name: step }]
        move(CommonActions.reset({ index: 1, routes }))
      },
    }
  }, [navigation, key])
}
