import type { MedicalAdminSpecialty } from '@/api-sdk/clinic/enums'
import { useMedicalAdminsQuery } from '@/api-sdk/clinic/professionals'
import type { HealthProgramCoach } from '@/api-sdk/content/programs'
import { KivoFrApps } from '@/api-sdk/core'
import { Avatar, AvatarGroup, type AvatarProps } from '@/design-system'
import { formatDatoImageUrl } from '@/shared/health-content/DatoImage'

interface Props {
  coach: HealthProgramCoach | undefined
  /** Without a coach, two professionals of this trade stand for the team. */
  fallbackToSpecialty?: MedicalAdminSpecialty
  size: AvatarProps['size']
}

export function HealthProgramCoachAvatar({ coach, fallbackToSpecialty, size }: Props) {
  const team = useMedicalAdminsQuery(
    { app: KivoFrApps.KivoInsurance, includeOnLeave: true },
    { enabled: !coach && fallbackToSpecialty !== undefined },
  )
  if (coach)
    return <Avatar size={size} imageURL={formatDatoImageUrl(coach.picture, { width: 84, height: 84 })} />
  const colleagues = team.data?.filter(({ medicalSpecialty }) => medicalSpecialty === fallbackToSpecialty)
  if (!colleagues?.length) return null
  return (
    <AvatarGroup size={size}>
      {colleagues.slice(0, 2).map(({ id, avatarUri }) => (
        <Avatar key={id} imageURL={avatarUri} />
      ))}
    </AvatarGroup>
  )
}
