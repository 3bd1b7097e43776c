/*
 * Decides whether to show a dated notice about care privacy, and draws it with a link to the
 * settings. The hook combines a stored flag, today's date and the user's related profiles; the
 * component only renders its answer.
 */
import { useUserRelatedProfilesQuery } from '@/api-sdk/be/privacy'
import { useCurrentUserQuery } from '@/api-sdk/be/profile'
import { Alert, Text } from '@/design-system'
import { useToday } from '@/foundation/today'
import { InlineLink } from '@/shared/common-mobile/screens/InlineLink'
import { useStoredBoolean } from '@/foundation/stored'
import { useBeNavigation, useT } from '@/be-mobile/typed'

const TEXTS = 'app:announcements.hide_your_cares'
const SHOW_HIDE_YOUR_CARES_ANNOUNCEMENT_UNTIL = '2024-07-01'

export function useShowHideYourCaresAnnouncementIfNeeded() {
  const today = useToday()
  const userId = useCurrentUserQuery().data?.id
  // The user's id is part of the key, so closing it for one account leaves it open for another.
  const [hasSeen, setHasSeen] = useStoredBoolean(`HAS_SEEN_HIDE_YOUR_CARES_ANNOUNCEMENT_KEY${userId}`)
  // The last day itself still counts. Once this is false, the related profiles are not asked for.
  const enabled = !hasSeen && today <= SHOW_HIDE_YOUR_CARES_ANNOUNCEMENT_UNTIL
  const { data: related } = useUserRelatedProfilesQuery(userId, { enabled })
  // Without loaded profiles, or with an empty list, it stays hidden.
  return [enabled && Boolean(related?.length), () => setHasSeen(true)] as const
}

/** Its day has passed, so no screen holds it. One that does must wait for the family's texts. */
export function HideYourCaresAnnouncement() {
  const t = useT()
  const navigation = useBeNavigation()
  const [isShown, closeAnnouncement] = useShowHideYourCaresAnnouncementIfNeeded()

  function openSettings() {
    // Following the link also counts as having seen it.
    closeAnnouncement()
    navigation.navigate('WhoCanSeeMyCaresScreen')
  }

  if (!isShown) return null
  return (
    <Alert icon={null} title={t(`${TEXTS}.title`)} onClose={closeAnnouncement}>
      <Text>
        {t(`${TEXTS}.subtitle`)} <InlineLink onPress={openSettings}>{t(`${TEXTS}.cta`)}</InlineLink>
      </Text>
    </Alert>
  )
}
