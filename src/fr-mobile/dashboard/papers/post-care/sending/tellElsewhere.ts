import { StackActions } from '@react-navigation/native'
import { hideToast, showToast } from '@/design-system'
import { keepCallbacks } from '@/shared/common-mobile/navigation/callbacks'
import { rootNavigation } from '@/shared/common-mobile/navigation/rootNavigation'
import type { useIsMounted } from '@/foundation/hooks'
import type { FrT } from '../../../../typed'
import { documentsOf, isNotMade, isSent, type CareRequest } from '../request'

/** Tells a member who has gone on what became of a request. From a failure they take it up again, with all its answers. */
export function tellElsewhere(
  request: CareRequest,
  care: string,
  isFlowOpen: ReturnType<typeof useIsMounted>,
  t: FrT,
) {
  if (documentsOf(request).every(isSent))
    return showToast({ message: t('frShared:postCareActionsScreenV2.successfulDocUpload.title') })

  function goOn() {
    hideToast()
    // The flow may be left while the toast is there.
    if (isFlowOpen.current) return rootNavigation.navigate('PostCareActionsV2')
    const callbacks = keepCallbacks({ takeUp: () => request })
    // Above another request that may have been begun since.
    return rootNavigation.dispatch(StackActions.push('PostCareActionsV2', { callbacks }))
  }
  return showToast({
    variant: 'negative',
    message: t(`frShared:postCareActionsScreenV2.elsewhere.${isNotMade(request) ? 'known' : 'failed'}`, {
      care,
    }),
    action: { label: t('frShared:postCareActionsScreenV2.elsewhere.goOn'), onPress: goOn },
    // Nothing else holds the answers.
    duration: null,
  })
}
