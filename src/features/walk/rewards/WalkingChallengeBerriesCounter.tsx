import { useGetPointsQuery } from '@/api-sdk/fr/gamification'
import { BaseText, Emoji, PressArea, shadows } from '@/design-system'
import { useWalkingChallengeContext } from '../context'
import { numberWithSpaces } from '../numbers'
import { useT } from '../typed'

const LONG_PRESS_MS = 2000

interface Props {
  disabled?: boolean
  /** A screen hands on its `navigation.navigate`. */
  open(route: 'WalkingChallengeExchangeScreen' | 'WalkingChallengeDebugScreen'): void
}

/** The member's berries, in the navigation bar. They lead to what berries buy, and testers to their tools. */
export function WalkingChallengeBerriesCounter({ disabled, open }: Props) {
  const t = useT()
  const isDebugMode = useWalkingChallengeContext().useIsDebugMode()
  const count = useGetPointsQuery({ onlyCollected: true }).data?.count
  return (
    <PressArea
      disabled={disabled}
      aria-label={
        count === undefined
          ? t('walkingChallenge:exchangeScreen.title')
          : t('walkingChallenge:common.berries', { count })
      }
      onPress={() => open('WalkingChallengeExchangeScreen')}
      onLongPress={isDebugMode ? () => open('WalkingChallengeDebugScreen') : undefined}
      delayLongPress={LONG_PRESS_MS}
      sx={{
        flexDirection: 'row',
        alignItems: 'center',
        gap: '$px4',
        paddingHorizontal: '$px8',
        paddingVertical: '$px4',
        borderWidth: 1,
        borderColor: '$grey100',
        borderRadius: '$px16',
        backgroundColor: 'white',
      }}
      style={shadows.sm}
    >
      <Emoji visual="🫐" size={32} />
      <BaseText size="$text300" weight="medium" color="$indigo700">
        {count === undefined ? '–' : numberWithSpaces(count)}
      </BaseText>
    </PressArea>
  )
}
