import { differenceInMinutes } from 'date-fns/differenceInMinutes'
import { useEffect, useRef } from 'react'
import { usePatchMedicalConversationMutation } from '@/api-sdk/clinic/conversations'
import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import { useAuthHelpers } from '@/api-sdk/core'
import { useIsRouteFocused } from '@/design-system/screen/surroundings'
import { useEncryptionKeys } from '@/encryption'
import { createDate, datetimeFromString } from '@/foundation/dates'
import { useIsAway, useLatest } from '@/foundation/hooks'
import { isDefined } from '@/foundation/isDefined'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { isCoachingConversation } from './professional'
import type { LoadedConversation } from './useConversation'

/**
 * The conversation once the member can read its newest message: in clear, on an open phone and on the page in front.
 * What staff see in a member's account stays unread, or nothing would remind its member of a doctor's answer.
 */
export function useConversationInView({
  conversation,
  storedMessages,
}: Pick<LoadedConversation, 'conversation' | 'storedMessages'>) {
  const isInFront = useIsRouteFocused()
  const isAway = useIsAway()
  const isStaff = useAuthHelpers().superview
  const { hasKeys } = useEncryptionKeys()
  const newest = conversation?.medicalConversationParts.at(-1)
  // The card that asks for a rating is always in clear, also below an answer that can't be decrypted yet.
  const word = storedMessages?.find(({ activateRatingLink }) => !activateRatingLink)
  const isClear = !word?.isUnreadable && (hasKeys || !word?.attachment)
  const isRead = isClear && newest && storedMessages?.[0]?._id === newest.id
  return isRead && isInFront && !isAway && !isStaff ? conversation : undefined
}

export function useTrackConversationViews(conversation: MedicalConversationData | undefined) {
  const { trackEvent } = useTracking()
  const newest = conversation?.medicalConversationParts.at(-1)
  const trackedId = useRef<string>(undefined)

  useEffect(() => {
    if (!newest || newest.id === trackedId.current) return
    trackedId.current = newest.id
    trackEvent({
      name: 'medical_conversation_viewed',
      properties: {
        latest_message_age_minutes: Math.max(
          differenceInMinutes(Date.now(), createDate(newest.createdAt)),
          0,
        ),
        tracking_ref: conversation?.trackingRef ?? null,
        is_coaching: isCoachingConversation(conversation),
      },
    })
  }, [newest, conversation, trackEvent])
}

/** By the server's clock, since the phone's own may be wrong: as late as the newest message, and no later. */
function timeOfNewest({ lastMessageTime, medicalConversationParts }: MedicalConversationData) {
  const times = [lastMessageTime, medicalConversationParts.at(-1)?.createdAt].filter(isDefined)
  // The server's times are finer than a `Date`.
  return Math.max(...times.map((time) => datetimeFromString(time).getTime())) + 1
}

/** At most one request for each new message. */
export function useUpdateLastViewedByUser(conversation: MedicalConversationData | undefined) {
  const { mutate } = usePatchMedicalConversationMutation()
  const id = conversation?.id
  const newest = conversation && timeOfNewest(conversation)
  const storedView = useLatest(conversation?.lastViewedByUser)
  const sentView = useRef(0)

  useEffect(() => {
    if (!id || !newest || newest <= sentView.current) return
    if (storedView.current && newest <= datetimeFromString(storedView.current).getTime()) return
    sentView.current = newest
    const lastViewedByUser = new Date(newest).toISOString()
    mutate({ medicalConversationId: id, postData: { last_viewed_by_user: lastViewedByUser } })
  }, [id, newest, storedView, mutate])
}
