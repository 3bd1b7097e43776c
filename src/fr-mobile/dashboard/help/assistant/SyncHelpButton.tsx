/*
 * Offers the live chat as an option row, which the office-open query shows, enables or disables. A
 * press records a click, sends the member's context if a user id is known, and opens the composer
 * with what the route carries. A caller can replace all of that with onPressOverride.
 */
import { useRoute } from '@react-navigation/native'
import type { Id } from '@/api-sdk/core'
import { useSendIntercomMessageContextMutation } from '@/api-sdk/fr/help/supportMessages'
import { useIsOfficeOpenQuery } from '@/api-sdk/fr/insurance/support'
import { SelectOptionItem } from '@/design-system'
import { Logger } from '@/foundation/logger'
import { useDisplayIntercomComposer } from '@/shared/common-mobile/support-chat/messenger'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useT } from '../../../typed'
import type { CareContext } from '../support-chat/careContext'

interface Props {
  careContext?: CareContext
  /** In place of a new conversation. */
  onPressOverride?(): void
  subtitleOverride?: string
  hideCaret?: boolean
}

/** What a contact screen may have been opened with. */
interface ContactParams {
  /**
   * Null may stand here as well as undefined. Either one skips the sending of context for userId,
   * and becomes an empty text for initialMessage.
   */
  userId?: Id | null
  initialMessage?: string | null
  covidRelated?: boolean
  isLoggedOut?: boolean
}

/** Leads to the live chat while somebody is there to answer. */
export function SyncHelpButton({ careContext, onPressOverride, subtitleOverride, hideCaret }: Props) {
  const t = useT()
  const { trackEvent } = useTracking()
  const { data: isOfficeOpen } = useIsOfficeOpenQuery()
  const { mutate: sendContext } = useSendIntercomMessageContextMutation()
  const openComposer = useDisplayIntercomComposer()
  const { params } = useRoute()
  // Undefined means that there is no answer yet, so nothing is shown. False is an answer: it draws
  // the row disabled, with the text for a closed office.
  if (isOfficeOpen === undefined) return null

  function openChat() {
    // The cast checks nothing at run time, so the screen's params must fit ContactParams. Defaults
    // in a destructuring replace undefined but not null, which is why initialMessage gets its own
    // fallback further down.
    const {
      userId,
      initialMessage,
      covidRelated = false,
      isLoggedOut = false,
    } = (params ?? {}) as ContactParams
    trackEvent({ name: 'link_clicked', properties: { name: 'open_intercom_sync' } })
    // Not awaited: the composer opens straight away, and a failure here is logged without holding
    // up the chat.
    if (userId)
      sendContext(
        { userId, careContext },
        { onError: (error) => Logger.warn('Error getting intercom message context', { error }) },
      )
    openComposer({ initialMessage: initialMessage ?? '', isLoggedOut, attributes: { covidRelated } })
  }

  // The subtitleOverride counts only while the office is open; otherwise the closed text takes its
  // place.
  return (
    <SelectOptionItem
      decorProps={{ type: 'icon', visual: 'Intercom', variant: 'orange-to-purple', size: 'size32' }}
      title={t('app:contactCareScreen.body.sync.title')}
      subtitle={
        isOfficeOpen
          ? (subtitleOverride ?? t.rich('app:contactCareScreen.body.sync.subtitle.officeOpen'))
          : t('app:contactCareScreen.body.sync.subtitle.officeClosed')
      }
      disabled={!isOfficeOpen}
      hideCaret={hideCaret}
      onPress={onPressOverride ?? openChat}
    />
  )
}
