import { Box } from '@/design-system'
import { Example } from '@/design-system/showcase/Example'
import { WalkLeaderboardHeaderAvatarPlaceholder } from './avatars/WalkLeaderboardHeaderAvatar'
import { FixedStarBackground, RotatingStar } from './RotatingStar'

const ground = { height: 220, alignItems: 'center', justifyContent: 'center', overflow: 'hidden' } as const

export default function RewardsShowcase() {
  return (
    <>
      <Example title="RotatingStar">
        <Box sx={ground}>
          <RotatingStar size={220} />
        </Box>
      </Example>
      <Example title="FixedStarBackground, behind WalkLeaderboardHeaderAvatarPlaceholder">
        <Box sx={ground}>
          <FixedStarBackground />
          <WalkLeaderboardHeaderAvatarPlaceholder text="+12" translateX={30} scale={0.8} rotateZ={13} />
          <WalkLeaderboardHeaderAvatarPlaceholder text="+3" translateX={-30} />
        </Box>
      </Example>
    </>
  )
}
