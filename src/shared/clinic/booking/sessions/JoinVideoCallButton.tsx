import { Button, showToast, type ButtonProps } from '@/design-system'
import { formatTimeLeft } from '@/foundation/durations'
import { useNow } from '@/foundation/today'
import { links } from '@/platform/links'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useClinicConfigurationContext } from '../../ClinicConfiguration'
import { useT } from '../../typed'
import { useGetWebSessionLink } from '../useGetWebSessionLink'
import type { OpenSession, Session } from './Session'
import { phaseOf } from './timing'

interface Props {
  session: Session
  size?: ButtonProps['size']
  onOpen: OpenSession
}

export function JoinVideoCallButton({ session, size, onOpen }: Props) {
  const t = useT()
  const now = useNow()
  const { trackEvent } = useTracking()
  const { canJoinInAppCall } = useClinicConfigurationContext()
  const webLink = useGetWebSessionLink(session.id)
  const phase = phaseOf(session, now)

  async function join() {
    const name = canJoinInAppCall ? 'therapy_join_session_in_app' : 'therapy_join_session_in_browser'
    trackEvent({ name: 'button_clicked', properties: { name } })
    if (canJoinInAppCall) return onOpen(['ClinicMobileVideoSessionContainer', { sessionId: session.id }])
    if (!(await links.openInBrowser(webLink)))
      showToast({
        variant: 'negative',
        message: t('medicalChat:mobileClinicBooking.joinVideoCallButton.cannotOpen'),
      })
  }

  if (phase === 'done') return null
  return (
    <Button size={size} disabled={phase !== 'live'} onPress={join}>
      {phase === 'live'
        ? t('medicalChat:mobileClinicBooking.joinVideoCallButton.joinNow')
        : t('medicalChat:mobileClinicBooking.joinVideoCallButton.joinIn', {
            when: formatTimeLeft(session.startsAt, now),
          })}
    </Button>
  )
}
