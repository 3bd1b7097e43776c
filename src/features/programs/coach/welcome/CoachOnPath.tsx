/*
 * Settles whose name and picture stand for the coach, and draws them as one revealed item of the
 * progress path. An assigned coach comes first; failing one, the id in the programme's post-survey
 * flow is looked up among the medical admins. The component takes only a finished portrait, so
 * whoever uses the hook has to handle its undefined result.
 */
import { useMedicalAdminsQuery } from '@/api-sdk/clinic/professionals'
import { KivoFrApps } from '@/api-sdk/core'
import { getMedicalAdminShortName } from '@/shared/clinic/team/names'
import { useT as useClinicT } from '@/shared/clinic/typed'
import { ProgressPathItem } from '@/shared/common-mobile/progress-path/ProgressPathItem'
import { largeItemSize } from '@/shared/common-mobile/progress-path/sizes'
import { formatDatoImageUrl } from '@/shared/health-content/DatoImage'
import type { FullHealthProgram } from '../../program/HealthProgram'
import { useAssignedCoach } from '../../program/useAssignedCoach'

const PICTURE = { width: 288, height: 288 }

export interface CoachPortrait {
  name: string
  picture?: string
}

/** The member's coach, or else the professional whom the programme names. */
export function useCoachPortrait(program: FullHealthProgram): CoachPortrait | undefined {
  const clinicT = useClinicT()
  const coach = useAssignedCoach(program)
  const namedId = program.postSurveyFlow?.coachStepMedicalAdminId
  // Asked only when there is no assigned coach and there is an id to look for. While it has no
  // data, or no entry with that id, the hook returns undefined.
  const team = useMedicalAdminsQuery(
    { app: KivoFrApps.KivoInsurance, includeOnLeave: true },
    { enabled: !coach && Boolean(namedId) },
  )
  if (coach) return { name: coach.firstName, picture: formatDatoImageUrl(coach.picture, PICTURE) }
  const named = team.data?.find(({ id }) => id === namedId)
  return named && { name: getMedicalAdminShortName(named, clinicT), picture: named.avatarUri ?? undefined }
}

interface Props {
  portrait: CoachPortrait
  isDarkTheme?: boolean
}

export const CoachOnPath = ({ portrait: { name, picture }, isDarkTheme }: Props) => (
  <ProgressPathItem
    status="revealed"
    itemSize={largeItemSize}
    picture={picture}
    text={name}
    isDarkTheme={isDarkTheme}
  />
)
