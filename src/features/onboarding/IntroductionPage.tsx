import { Button, HeadingNext, Text } from '@/design-system'
import { BaseLandingAndOnboardingScreen } from './BaseLandingAndOnboardingScreen'
import { NumberedItem } from './NumberedItem'

interface Stage {
  title: string
  duration: string
  description: string
}

interface Props {
  title: string
  level?: 'h1' | 'h3'
  /** The first is what begins now; the others come later. */
  stages: Stage[]
  cta: string
  onStart(): void
}

/** What lies ahead, and how long it takes. */
export function IntroductionPage({ title, level = 'h1', stages, cta, onStart }: Props) {
  const content = (
    <>
      <HeadingNext level={level} size="md" align="center" sx={{ marginBottom: '$px16' }}>
        {title}
      </HeadingNext>
      {stages.map((stage, index) => (
        <NumberedItem
          key={stage.title}
          number={index + 1}
          isMuted={index > 0}
          title={
            <>
              {stage.title}{' '}
              <Text weight="regular" color="grey700">
                {stage.duration}
              </Text>
            </>
          }
          subtitle={stage.description}
        />
      ))}
    </>
  )
  const start = (
    <Button sx={{ alignSelf: 'stretch' }} onPress={() => onStart()}>
      {cta}
    </Button>
  )
  return <BaseLandingAndOnboardingScreen tumbit="blink" hasFloatingItems content={content} ctas={start} />
}
