import { useCurrentUserId } from '@/api-sdk/core'
import { useUserPolicyQuery } from '@/api-sdk/fr/insurance/policies'
import type { Beneficiary } from '@/api-sdk/fr/records/insuranceProfile'
import { formatDay } from '@/foundation/dates'
import { useToday } from '@/foundation/today'
import { isChild, isCoveredUnderParent } from '../../../identity/family'
import { getCoverPeriod } from '../../../policy/coverPeriod'
import { useT } from '../../../typed'
import { useContactUs } from '../../help/support-chat/useContactUs'
import { getLastDayToJoinFromStart } from './person/startDates'

/**
 * A child who was insured under a former policy and is added again would become a second person, who can't be given the
 * number of the first: only support brings them back. One under a parent's number has none to lose.
 */
export const needsSupportToComeBack = (person: Beneficiary) =>
  isChild(person) && !isCoveredUnderParent(person)

/** As long as somebody can still join from the policy's very first day: that day, and the last one to ask for it. */
export function useJoiningFromStart() {
  const today = useToday()
  const { firstDay } = getCoverPeriod(useUserPolicyQuery(useCurrentUserId()).data)
  const lastDay = firstDay && getLastDayToJoinFromStart(firstDay)
  return firstDay && lastDay && today <= lastDay ? { firstDay, lastDay } : undefined
}

type Named = Partial<Record<'firstName' | 'lastName' | 'birthDate', string | null>>

/** Writes to support for people whom only they can bring back, with all that support needs. */
export function useAskToComeBack() {
  const t = useT()
  const contactUs = useContactUs()
  const fromStart = useJoiningFromStart()
  return (people: Named[]) =>
    contactUs({
      page: 'add_beneficiary',
      initialMessage: t('onboarding:addBeneficiary.comeBack.message', {
        people: people
          .map(({ firstName, lastName, birthDate }) =>
            [firstName, lastName, birthDate && formatDay(birthDate, 'date')].filter(Boolean).join(' '),
          )
          .join('\n'),
        firstDay: fromStart ? formatDay(fromStart.firstDay, 'date') : '',
      }),
      preventDocumentUpload: true,
    })
}
