import { StackActions } from '@react-navigation/native'
import { showToast } from '@/design-system'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import type { useIsMounted } from '@/foundation/hooks'
import type { FrT } from '../../../../typed'
import { documentsOf, isNotMade, isSent, type CareRequest } from '../request'

interface Outcome {
  request: CareRequest
  /** The request as it is when the member takes it up. */
  latest(): CareRequest
  about: string
  care: string
  isFlowOpen: ReturnType<typeof useIsMounted>
  t: FrT
}

/** Tells a member who has gone on what became of a request. From a failure they take it up again, with all its answers. */
export function tellElsewhere({ request, latest, about, care, isFlowOpen, t }: Outcome) {
  if (documentsOf(request).every(isSent))
    return showToast({ message: t('frShared:postCareActionsScreenV2.successfulDocUpload.title') })

  function goOn() {
    // The flow may be left while the toast is there.
    if (isFlowOpen.current) return rootNavigation.navigate('PostCareActionsV2')
    const callbacks = keepCallbacks({ takeUp: latest })
    // Above another request that may have been begun since.
    return rootNavigation.dispatch(StackActions.push('PostCareActionsV2', { callbacks }))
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
