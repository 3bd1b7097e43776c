import { BaseText, HStack, PressArea, VStack } from '@/design-system'
import { useT } from '../../../typed'

const SCORES = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10]
const EDGE = 28
const TOUCH = { top: 10, bottom: 10, left: 0, right: 0 }

const colorOf = (score: number) => (score === 0 ? 'negative700' : score === 10 ? 'positive700' : 'grey700')

interface Props {
  score?: number
  onScoreChanged(score: number): void
}

/** How likely the member is to recommend us. */
export function NPSScoreSelector({ score, onScoreChanged }: Props) {
  const t = useT()
  return (
    <VStack gap="$px4" role="radiogroup" aria-label={t('app:npsSurveyModal.recommendation')}>
      <HStack
        sx={{ justifyContent: 'space-between', padding: '$px4', borderRadius: 18, backgroundColor: 'grey50' }}
      >
        {SCORES.map((value) => {
          const isChosen = value === score
          return (
            <PressArea
              key={value}
              role="radio"
              aria-checked={isChosen}
              aria-label={t('app:npsSurveyModal.scoreOutOf', { score: value, best: 10 })}
              hitSlop={TOUCH}
              onPress={() => onScoreChanged(value)}
              sx={{
                width: EDGE,
                height: EDGE,
                // On a narrow phone the two ends keep their size.
                flexShrink: value === 0 || value === 10 ? 0 : 1,
                alignItems: 'center',
                justifyContent: 'center',
                borderRadius: EDGE / 2,
                backgroundColor: isChosen ? 'action' : undefined,
                pressStyle: { opacity: 0.6 },
              }}
            >
              <BaseText
                size="size14"
                weight="medium"
                color={isChosen ? 'white' : colorOf(value)}
                maxFontSizeMultiplier={1.3}
              >
                {value}
              </BaseText>
            </PressArea>
          )
        })}
      </HStack>
      <HStack gap="$px8" sx={{ justifyContent: 'space-between' }}>
        <BaseText size="size12" color="grey700" sx={{ flexShrink: 1 }}>
          {t('app:npsSurveyModal.scoreSelector.label.no')}
        </BaseText>
        <BaseText size="size12" color="grey700" align="right" sx={{ flexShrink: 1 }}>
          {t('app:npsSurveyModal.scoreSelector.label.yes')}
        </BaseText>
      </HStack>
    </VStack>
  )
}
