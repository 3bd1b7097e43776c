import { useRoute } from '@react-navigation/native'
import { useFrNavigation, type FrRoutes } from '../../../typed'

type Route = ReturnType<ReturnType<typeof useFrNavigation>['getState']>['routes'][number]

const isUnfinished = ({ name, state }: Route) =>
  name === 'PostCareActionsV2' && state?.routes.at(-1)?.name !== 'SuccessfulDocUpload'

/**
 * For a page that ends on the insurance tab. The way there closes all that lies above it, but a request for money that
 * the member is in the middle of, and has left for a link or a notification, is gone back to.
 */
export function useLeaveForInsurance(params?: FrRoutes['InsuranceTab']) {
  const navigation = useFrNavigation()
  const { key } = useRoute()
  return function leave() {
    const { routes } = navigation.getState()
    const own = routes.findIndex((route) => route.key === key)
    const request = routes.slice(0, Math.max(own, 0)).findLastIndex(isUnfinished)
    if (request < 0) navigation.navigate('InsuranceTab', params)
    else navigation.pop(own - request)
  }
}
