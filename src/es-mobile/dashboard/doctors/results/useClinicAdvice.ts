import { useIsLoggedIn } from '@/shared/common-mobile/session/LoginContext'
import { useIsInNetwork } from '../../../member/enrollments'
import { useCoverToCome } from '../../../member/useCoverToCome'
import { useT } from '../../../typed'
import {
  DENTAL_CODE,
  GENERAL_MEDICINE_CODE,
  PAEDIATRICS_CODE,
  PSYCHOLOGY,
  URGENT_CARE_CODE,
} from '../specialties/specialties'

/** Nobody needs more than their card there. Elsewhere a visit may be for a test or a treatment. */
const WITHOUT_PAPERS = [GENERAL_MEDICINE_CODE, PAEDIATRICS_CODE, PSYCHOLOGY, DENTAL_CODE, URGENT_CARE_CODE]

/** What to know before a visit, and what to say in a call or at the desk. */
export function useClinicAdvice(networkOrigin?: string | null, specialtyCode?: string | null) {
  const t = useT()
  const { isLoggedIn } = useIsLoggedIn()
  const date = useCoverToCome()
  const isInNetwork = useIsInNetwork()
  const origin = networkOrigin === 'gira' ? 'Gira Dental' : 'ZIR'

  function beforehand() {
    // A visitor may be insured already, or only from next month.
    if (!isLoggedIn) return t('app:phoneWarningModalVisitor', { origin })
    // An appointment outlasts the cover, and so does the way to a doctor's page.
    if (isInNetwork === false) return t('app:phoneWarningModalNotCovered')
    if (date) return t('app:phoneWarningModalCoverToCome', { date, origin })
    return undefined
  }

  const warning = beforehand()
  if (warning) return { beforeBooking: warning, atClinic: warning }
  const papers = WITHOUT_PAPERS.includes(specialtyCode ?? '') ? undefined : t('app:phoneWarningModalPlanned')
  // The clinic knows the member under the partner network's name, not ours.
  const name = t('app:phoneWarningModalText', { origin })
  return { beforeBooking: papers, atClinic: [name, papers].filter(Boolean).join(' ') }
}
