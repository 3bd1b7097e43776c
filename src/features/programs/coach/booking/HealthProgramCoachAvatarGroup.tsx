import type { HealthProgramCoach } from '@/api-sdk/content/programs'
import { Avatar, AvatarGroup, Box, Icon, type AvatarProps } from '@/design-system'
import { formatDatoImageUrl } from '@/shared/health-content/DatoImage'

interface Props {
  coaches: readonly HealthProgramCoach[]
  size: AvatarProps['size']
  /** Says that one can talk with them. */
  withIcon?: boolean
}

export function HealthProgramCoachAvatarGroup({ coaches, size, withIcon = false }: Props) {
  const outward = coaches.length > 1 ? -15 : -5
  return (
    <Box sx={{ alignSelf: 'center', marginBottom: '$px16' }}>
      <AvatarGroup size={size}>
        {[...coaches].reverse().map(({ medicalAdminId, picture }) => (
          <Avatar key={medicalAdminId} imageURL={formatDatoImageUrl(picture, { width: 84, height: 84 })} />
        ))}
      </AvatarGroup>
      {withIcon && (
        <Box
          sx={{
            position: 'absolute',
            top: outward,
            right: outward,
            padding: '$px4',
            borderRadius: '$px20',
            backgroundColor: 'white',
          }}
        >
          <Icon visual="MedicalChat" variant="orange-to-pink" size="size24" />
        </Box>
      )}
    </Box>
  )
}
