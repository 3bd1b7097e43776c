import { differenceInMinutes } from 'date-fns/differenceInMinutes'
import { useEffect, useRef } from 'react'
import { usePatchMedicalConversationMutation } from '@/api-sdk/clinic/conversations'
import type { MedicalConversationData } from '@/api-sdk/clinic/records'
import { createDate } from '@/foundation/dates'
import { useLatest } from '@/foundation/hooks'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { isCoachingConversation } from './professional'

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

/** At most one request for each new message, also when the phone's clock is behind the server's. */
export function useUpdateLastViewedByUser(conversation: MedicalConversationData | undefined) {
  const { mutate } = usePatchMedicalConversationMutation()
  const { id, lastMessageTime } = conversation ?? {}
  const storedView = useLatest(conversation?.lastViewedByUser)
  const sentView = useRef<string>(undefined)

  useEffect(() => {
    if (!id) return
    const lastView = sentView.current ?? storedView.current
    if (lastView && lastMessageTime && createDate(lastMessageTime) < createDate(lastView)) return
    sentView.current = new Date().toISOString()
    mutate({ medicalConversationId: id, postData: { last_viewed_by_user: sentView.current } })
  }, [id, lastMessageTime, storedView, mutate])
}
