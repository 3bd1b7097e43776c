import { StackActions, useRoute, type NavigationState, type PartialState } from '@react-navigation/native'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { useFrNavigation, type FrRoutes } from '../typed'

type Route = (NavigationState | PartialState<NavigationState>)['routes'][number]

const isUnfinished = ({ name, state }: Route) =>
  name === 'PostCareActionsV2' && state?.routes.at(-1)?.name !== 'SuccessfulDocUpload'

/** The page itself, or the flow that it is a step of. */
const holds = ({ key, state }: Route, page: string): boolean =>
  key === page || !!state?.routes.some((inner) => holds(inner, page))

type Home = ['Dashboard' | 'HealthTab'] | ['InsuranceTab', FrRoutes['InsuranceTab']?]

/**
 * For a page that ends on the tabs. The way there closes all that lies above them, but a request for money that the
 * member is in the middle of, and has left for a question, a link or a notification, is gone back to.
 */
export function useLeaveFor(...home: Home) {
  const navigation = useFrNavigation()
  const { key } = useRoute()
  return function leave() {
    const state = rootNavigation.getRootState()
    const own = state?.routes.findIndex((route) => holds(route, key)) ?? -1
    const request = state?.routes.slice(0, Math.max(own, 0)).findLastIndex(isUnfinished) ?? -1
    if (!state || request < 0) return navigation.navigate(...home)
    const source = state.routes[own]?.key
    return navigation.dispatch({ ...StackActions.pop(own - request), source, target: state.key })
  }
}
