import {
  useDisplayIntercomComposer,
  useDisplayIntercomHome,
  useDisplayIntercomUserConversationsList,
} from '@/shared/common-mobile/support-chat/messenger'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'

export function useDisplayIntercom() {
  const { trackEvent } = useTracking()
  const openComposer = useDisplayIntercomComposer()
  const openConversations = useDisplayIntercomUserConversationsList()
  const openHome = useDisplayIntercomHome()
  const track = (properties: { space?: string }) => trackEvent({ name: 'intercom_clicked', properties })

  return {
    displayIntercomComposer(message?: string) {
      track({})
      openComposer({ initialMessage: message?.replace(/[“”]/g, '') })
    },
    displayIntercomConversationsList() {
      track({ space: 'messages' })
      openConversations()
    },
    displayIntercomHome() {
      track({ space: 'home' })
      openHome()
    },
  }
}
