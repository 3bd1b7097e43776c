import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import type { HealthProgramCoach } from '@/api-sdk/content/programs'
import { useGetUserSessionsQuery } from '@/api-sdk/clinic/bookingSessions'
import { newestFirst } from '@/foundation/dates'
import { useLanguage } from '@/foundation/texts'
import { useMedicalProfile } from '../conditions/useMedicalProfile'
import { healthProgramActions, useHealthProgramSelector } from '../state/healthPrograms'
import { drawCoach, findAssignedCoach } from './assignedCoach'
import type { HealthProgram } from './HealthProgram'
import { useProgramStatus } from './useProgramStatus'

/** Who accompanies the member: the same from the start, else whom they have booked, else one who is drawn. */
export function useAssignedCoach(program: HealthProgram): HealthProgramCoach | undefined {
  const { slug, coaches } = program
  const dispatch = useDispatch()
  const { member } = useMedicalProfile()
  const hasStarted = useProgramStatus().getProgramStatus(program) !== 'not-started'
  const storedId = useHealthProgramSelector(
    ({ healthPrograms }) => healthPrograms[slug]?.assignedCoachMedicalAdminId,
  )
  const stored = findAssignedCoach(program, { assignedCoachMedicalAdminId: storedId })

  const isWanted = hasStarted && !stored && coaches.length > 0
  // Also those that are over: on a new phone, whom the member has talked to stays at their side.
  const sessions = useGetUserSessionsQuery({ locale: useLanguage() }, { enabled: isWanted })
  const booked =
    sessions.data &&
    [...sessions.data]
      .sort((one, other) => newestFirst(one.startsAt, other.startsAt))
      .map(({ expert }) => coaches.find(({ medicalAdminId }) => medicalAdminId === expert?.id))
      .find(Boolean)
  const isKnown = sessions.data !== undefined || sessions.isError
  const found = isWanted && isKnown && member ? (booked ?? drawCoach(coaches, member.id)) : undefined

  // While nobody can tell whom the member has talked to, it is no more than a guess.
  const newId = sessions.data && found?.medicalAdminId
  useEffect(() => {
    if (!newId) return
    // Whoever only looks, such as staff or the member on a second phone, mustn't make that copy the newest.
    const updatedFields = { assignedCoachMedicalAdminId: newId }
    dispatch(healthProgramActions.sync({ programSlug: slug, updatedFields }))
  }, [newId, slug, dispatch])

  return hasStarted ? (stored ?? found) : undefined
}
