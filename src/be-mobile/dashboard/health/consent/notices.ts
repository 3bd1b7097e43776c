import { useIsFocused, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { useConsentQuery } from '@/api-sdk/be/consent'
import { useCurrentUserId, type Id } from '@/api-sdk/core'
import { storage } from '@/foundation/storage'
import { useStoredBoolean } from '@/foundation/stored'
import { useCoverEnd } from '../../../member/useCoverEnd'
import { useAwaitsCover } from '../../../services/useAwaitsCover'
import { useBeNavigation, type BeNavigation } from '../../../typed'
import type { HealthServices } from './feature'

const seenKey = (userId: Id | null | undefined) => `HAS_SEEN_HEALTH_TAB_CONSENT_NOTICE${userId}`

export const setHasSeenHealthConsentNotice = (userId: Id) => storage.setObject(seenKey(userId), true)

/** Only the server's word counts: a consent that is loading, or failed to, isn't missing. */
const useLacksConsent = (options?: { enabled: boolean }) => useConsentQuery(options).data === null

/** Whether the tab's notice is due. */
export function useHealthConsentNotice(options?: { enabled: boolean }) {
  const userId = useCurrentUserId()
  const [hasSeen] = useStoredBoolean(seenKey(userId))
  const lacksConsent = useLacksConsent(options)
  const awaitsCover = useAwaitsCover()
  const { mayHaveEnded } = useCoverEnd()
  return Boolean(userId) && lacksConsent && !hasSeen && awaitsCover === false && !mayHaveEnded
}

export function useShowHealthConsentNotice() {
  const navigation = useBeNavigation()
  const userId = useCurrentUserId()
  const isDue = useHealthConsentNotice()
  // A tab stays drawn below other screens, where its notice would open over them.
  const isInFront = useIsFocused()
  useEffect(() => {
    if (isDue && isInFront && userId) navigation.navigate('HealthConsentNoticeModal', { userId })
  }, [isDue, isInFront, userId, navigation])
}

/** Pages from which something was to be sent. From then on only `useMayWrite` asks there, and a no keeps what was written. */
export const writtenOn = new WeakSet<BeNavigation>()

/** For a screen that is of no use without the consent: a member who declines leaves it. */
export function useShowWeValuePrivacyConsentNotice(healthService: HealthServices, enabled = true) {
  const navigation = useBeNavigation()
  const raisedBy = useRoute().name
  const isDue = useLacksConsent() && enabled
  // The answer may come once the member has led on: then the notice waits until they are back.
  const isInFront = useIsFocused()
  useEffect(() => {
    if (isDue && isInFront && !writtenOn.has(navigation))
      navigation.navigate('WeValuePrivacyConsentNoticeModal', { healthService, raisedBy })
  }, [isDue, isInFront, healthService, raisedBy, navigation])
}
