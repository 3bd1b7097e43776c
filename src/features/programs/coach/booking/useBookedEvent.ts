import { useGetUserSessionsQuery } from '@/api-sdk/clinic/bookingSessions'
import { useLanguage } from '@/foundation/texts'
import { upcomingOf } from '@/shared/clinic/booking/sessions/Session'
import { useT as useClinicT } from '@/shared/clinic/typed'
import type { HealthProgram } from '../../program/HealthProgram'

/** The member's next appointment with one of the programme's coaches. */
export function useBookedEvent({ coaches }: Pick<HealthProgram, 'coaches'>) {
  const clinicT = useClinicT()
  const { data } = useGetUserSessionsQuery(
    { locale: useLanguage(), futureOnly: true },
    { enabled: coaches.length > 0 },
  )
  return upcomingOf(data, clinicT).find(({ expert }) =>
    coaches.some(({ medicalAdminId }) => medicalAdminId === expert.id),
  )
}
