import { CommonActions, useNavigation } from '@react-navigation/native'
import { useRef } from 'react'
import { useApiSdk, type Id } from '@/api-sdk/core'
import { useUserDismissForYouCardMutation, type ForYouItem } from '@/api-sdk/fr/forYou'
import { openLink } from '@/shared/common-mobile/deep-links/openLink'
import { tellFailure } from '@/shared/common-mobile/forms/failures'
import { asFields, asText, type Fields } from '@/shared/common-mobile/notifications/values'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../typed'

/** What an item leads to. Without a title, the item itself is pressed. */
export interface ForYouCta {
  title?: string
  /** A web address, a link of the app or the name of a route. */
  action?: string
  /** The route's. */
  params?: Fields
}

export const ctasOf = ({ cta }: Pick<ForYouItem, 'cta'>): ForYouCta[] =>
  [cta].flat().flatMap((one) => {
    const fields = asFields(one)
    if (!fields) return []
    const { title, action, params } = fields
    return { title: asText(title), action: asText(action), params: asFields(params) }
  })

export const isWebAddress = (action: string) => /^https?:\/\//.test(action)
export const isAppLink = (action: string) => action.startsWith('kivomobile:')

/** Opens what an item names. A route that this version of the app lacks opens nothing. */
export function useOpenForYouAction() {
  const navigation = useNavigation()
  return ({ action, params }: ForYouCta) => {
    if (!action) return
    if (isWebAddress(action) || isAppLink(action)) void openLink(action, 'fr')
    else navigation.dispatch(CommonActions.navigate(action, params))
  }
}

/** Sends an item away. When the server refuses, it is back in its list, and the member reads why. */
export function useSendDismissal(
  useDismissMutation: typeof useUserDismissForYouCardMutation,
  onSettled: (id: Id) => void,
) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { authHelpers } = useApiSdk().rawApi
  const { mutate } = useDismissMutation({
    onError: (error) => tellFailure(error, t('app:forYou.notDismissed')),
    onSettled: (_answer, _error, { itemId }) => onSettled(itemId),
  })
  return (item: ForYouItem) => {
    // A sign-out closes the screen, and a film that closes may still send its card away.
    if (!authHelpers.loggedIn()) return
    trackEvent({ name: 'for_you_item_dismissed', properties: { item } })
    mutate({ itemId: item.id })
  }
}

export function useDismissForYouCard() {
  // A second press can come before the card is gone.
  const taken = useRef(new Set<Id>())
  const send = useSendDismissal(useUserDismissForYouCardMutation, (id) => taken.current.delete(id))
  return (item: ForYouItem) => {
    if (taken.current.has(item.id)) return
    taken.current.add(item.id)
    send(item)
  }
}
