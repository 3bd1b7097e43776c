import { CommonActions } from '@react-navigation/native'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import { useFrNavigation } from '../../../typed'

/** By it the consent that is asked for first knows its caller. */
export const CALLER = 'lifestyleScreening'

const isPartOf = ({ name, params }: { name: string; params?: object }) =>
  name === 'LifestyleScreening' || (params && 'callerId' in params && params.callerId === CALLER)

/** Gives the function that leads back to the health tab, or to what a link has opened the screening above. */
export function useLeaveScreening() {
  const navigation = useFrNavigation()
  return () => {
    const state = rootNavigation.getRootState()
    const routes = state?.routes.filter((route) => !isPartOf(route)) ?? []
    if (!state || routes.length < 2) return navigation.navigate('HealthTab')
    const reset = CommonActions.reset({ ...state, index: routes.length - 1, routes })
    navigation.dispatch({ ...reset, target: state.key })
  }
}
