import type { GamificationAchievement } from '@/api-sdk/content/gamification'
import { BaseText, Box, HStack } from '@/design-system'
import { getCounterColors } from './berries'
import type { Reward } from './feature'

interface Props {
  rewards: readonly Reward[]
  achievements: readonly GamificationAchievement[]
  withCounters?: boolean
}

/** What was achieved, by the editors' names. */
export const RewardList = ({ rewards, achievements, withCounters }: Props) => (
  <HStack role="list" gap="$px16" sx={{ flexWrap: 'wrap', justifyContent: 'center' }}>
    {rewards.map(({ code, count }) => {
      const name = achievements.find((achievement) => achievement.code === code)?.name
      return name ? (
        <Box
          key={code}
          role="listitem"
          sx={{
            maxWidth: '100%',
            paddingHorizontal: '$px16',
            paddingVertical: '$px8',
            borderRadius: '$px32',
            backgroundColor: 'white',
          }}
        >
          <BaseText size="$text200" color="$grey700" align="center">
            {name}
          </BaseText>
          {withCounters && count ? <Counter count={count} /> : null}
        </Box>
      ) : null
    })}
  </HStack>
)

function Counter({ count }: { count: number }) {
  const { background, text } = getCounterColors(count)
  return (
    <Box
      sx={{
        position: 'absolute',
        top: -20,
        right: -12,
        rotate: '8deg',
        paddingHorizontal: '$px8',
        paddingVertical: '$px4',
        borderRadius: '$px12',
        backgroundColor: background,
      }}
    >
      <BaseText size="$text100" weight="medium" color={text}>
        {`${count}x`}
      </BaseText>
    </Box>
  )
}
