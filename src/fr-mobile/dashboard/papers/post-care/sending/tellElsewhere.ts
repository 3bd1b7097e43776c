import { CommonActions, StackActions } from '@react-navigation/native'
import { showToast } from '@/design-system'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import type { FrT } from '../../../../typed'
import { isNotMade, type CareRequest } from '../request'

interface Outcome {
  request: CareRequest
  /** The request as it is when the member takes it up. */
  latest(): CareRequest
  about: string
  care: string
  /** Of the flow that has sent it. */
  routeKey: string
  t: FrT
}

/** Tells a member who has gone on what became of a request. From a failure they take it up again, with all its answers. */
export function tellElsewhere({ request, latest, about, care, routeKey, t }: Outcome) {
  if (request.papers.every(({ refusal }) => !refusal))
    return showToast({ message: t('frShared:postCareActionsScreenV2.successfulDocUpload.title') })

  /** Above whatever is open, such as another request that was begun since. */
  function goOn() {
    const params = { callbacks: keepCallbacks({ takeUp: latest }) }
    const state = rootNavigation.getRootState()
    const flow = state?.routes.find(({ key }) => key === routeKey)
    if (!state || !flow) return rootNavigation.dispatch(StackActions.push('PostCareActionsV2', params))
    const routes = [...state.routes.filter((one) => one !== flow), { ...flow, params }]
    const inFront = CommonActions.reset({ ...state, index: routes.length - 1, routes })
    return rootNavigation.dispatch({ ...inFront, target: state.key })
  }
  return showToast({
    about,
    variant: 'negative',
    message: t(`frShared:postCareActionsScreenV2.elsewhere.${isNotMade(request) ? 'known' : 'failed'}`, {
      care,
    }),
    action: { label: t('frShared:postCareActionsScreenV2.elsewhere.goOn'), onPress: goOn },
    // Nothing else holds the answers.
    duration: null,
  })
}
