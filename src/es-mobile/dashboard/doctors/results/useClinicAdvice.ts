import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { useIsInNetwork } from '../../../member/enrollments'
import { useCoverToCome } from '../../../member/useCoverToCome'
import { useT } from '../../../typed'

/** For a call or at the desk: the clinic knows the member under the partner network's name, not ours. */
export function useClinicAdvice(networkOrigin?: string | null, isUrgent = false) {
  const t = useT()
  const { isLoggedIn } = useIsLoggedIn()
  const date = useCoverToCome()
  const isInNetwork = useIsInNetwork()
  const origin = networkOrigin === 'gira' ? 'Gira Dental' : 'ZIR'

  // A visitor may be insured already, or only from next month.
  if (!isLoggedIn) return t('app:phoneWarningModalVisitor', { origin })
  // An appointment outlasts the cover, and so does the way to a doctor's page.
  if (isInNetwork === false) return t('app:phoneWarningModalNotCovered')
  if (date) return t('app:phoneWarningModalCoverToCome', { date, origin })
  const advice = t('app:phoneWarningModalText', { origin })
  return isUrgent ? advice : `${advice} ${t('app:phoneWarningModalPlanned')}`
}
