import { formatDistanceStrict } from 'date-fns/formatDistanceStrict'
import { Button, showToast, type ButtonProps } from '@/design-system'
import { links } from '@/platform/links'
import { useTracking } from '@/shared/common-mobile/tracking/TrackingProvider'
import { useClinicConfigurationContext } from '../../ClinicConfiguration'
import { useT } from '../../typed'
import { useDateFnsLocale } from '../dates'
import { useGetWebSessionLink } from '../useGetWebSessionLink'
import type { OpenSession, Session } from './Session'
import { phaseOf } from './timing'
import { useNow } from './useNow'

interface Props {
  session: Session
  size?: ButtonProps['size']
  onOpen: OpenSession
}

export function JoinVideoCallButton({ session, size, onOpen }: Props) {
  const t = useT()
  const now = useNow()
  const locale = useDateFnsLocale()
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
  const remainingTime = formatDistanceStrict(session.startsAt, now, { locale })
  return (
    <Button size={size} disabled={phase !== 'live'} onPress={join}>
      {phase === 'live'
        ? t('medicalChat:mobileClinicBooking.joinVideoCallButton.joinNow')
        : `${t('medicalChat:mobileClinicBooking.joinVideoCallButton.joinIn')} ${remainingTime}`}
    </Button>
  )
}
