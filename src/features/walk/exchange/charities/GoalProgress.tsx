import type { GamificationCharity } from '@/api-sdk/content/gamification'
import type { CharityContributions } from '@/api-sdk/fr/gamification'
import { BaseText, Emoji, HStack, ProgressBar, VStack } from '@/design-system'
import { numberWithSpaces } from '../../numbers'
import { useT } from '../../typed'
import { progressOf } from './charities'

interface Props {
  datoCharity: GamificationCharity
  contributions: CharityContributions
}

/** The berries that all players have given, on their way to the goal. */
export function GoalProgress({ datoCharity, contributions }: Props) {
  const t = useT()
  return (
    <VStack gap="$px8">
      <HStack gap="$px4" sx={{ alignItems: 'center' }}>
        <BaseText size="$text200" color="$grey700">
          {`${numberWithSpaces(contributions.totalAmount)} / ${numberWithSpaces(datoCharity.goal)}`}
        </BaseText>
        <Emoji visual="🫐" size={18} />
      </HStack>
      <ProgressBar
        aria-label={t('walkingChallenge:charityScreen.objective')}
        progress={progressOf(datoCharity, contributions)}
        color="$indigo500"
        backgroundColor="$grey100"
      />
    </VStack>
  )
}
