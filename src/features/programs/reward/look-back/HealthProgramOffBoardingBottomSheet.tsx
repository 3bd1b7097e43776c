import type { OffBoardingFlow } from '@/api-sdk/content/programJourney'
import { BaseText, ButtonNext, Emoji, HStack, Text, VStack } from '@/design-system'
import { PersonalizedText } from '../../cards/PersonalizedText'
import {
  HealthProgramPostExerciseBottomSheet,
  type StepProps,
} from '../../day-end/sheets/HealthProgramPostExerciseBottomSheet'
import type { FullHealthProgram } from '../../program/HealthProgram'
import { useT } from '../../typed'
import {
  useComputeProgramOffBoardingMetrics,
  useEvaluateConditionForProgramOffBoarding,
} from '../useProgramOffBoarding'

interface Props extends StepProps {
  program: FullHealthProgram
  slide: OffBoardingFlow['slides'][number]
  onNext(): void
}

/** One figure of the programme, and what it stands for. */
export function HealthProgramOffBoardingBottomSheet({ program, slide, onNext, ...sheet }: Props) {
  const t = useT()
  const metrics = useComputeProgramOffBoardingMetrics(program)
  const isMet = useEvaluateConditionForProgramOffBoarding(program)
  const fact = slide.funFacts.find(({ condition }) => isMet(condition))
  const extraVariables = {
    total_days: metrics.totalDays,
    total_exercises: metrics.totalExercises,
    total_minutes: metrics.totalMinutes,
  }
  const say = (words: string) => (
    <PersonalizedText program={program} extraVariables={extraVariables}>
      {words}
    </PersonalizedText>
  )
  return (
    <HealthProgramPostExerciseBottomSheet {...sheet} title={say(slide.title)}>
      <VStack gap="$px12" sx={{ alignItems: 'center' }}>
        {slide.emoji && <Emoji visual={slide.emoji} size="size48" />}
        <BaseText size="size40" weight="medium" align="center">
          {say(slide.metrics)}
        </BaseText>
        {fact && (
          <HStack gap="$px8" sx={{ alignItems: 'center' }}>
            {fact.emoji && <Emoji visual={fact.emoji} size="size24" />}
            <Text color="grey700" sx={{ flexShrink: 1 }}>
              {say(fact.text)}
            </Text>
          </HStack>
        )}
      </VStack>
      <ButtonNext onPress={onNext}>{t('healthProgram:offBoarding.next')}</ButtonNext>
    </HealthProgramPostExerciseBottomSheet>
  )
}
