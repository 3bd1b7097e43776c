import { Avatar, HStack, type AvatarSize } from '@/design-system'

const TEAM = [
  ['👩‍⚕️', 'blue50'],
  ['👨‍⚕️', 'positive50'],
  ['🧑‍⚕️', 'pink50'],
] as const

export const MedicalTeamPicture = ({ size }: { size: AvatarSize }) => (
  <HStack gap="$px4" sx={{ justifyContent: 'center' }}>
    {TEAM.map(([emoji, backgroundColor]) => (
      <Avatar key={emoji} size={size} emoji={emoji} backgroundColor={backgroundColor} />
    ))}
  </HStack>
)
