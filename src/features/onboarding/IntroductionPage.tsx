import { Button, HeadingNext, Text } from '@/design-system'
import { BaseLandingAndOnboardingScreen } from './BaseLandingAndOnboardingScreen'
import { NumberedItem } from './NumberedItem'

interface Stage {
  title: string
  duration: string
  description: string
  isDone?: boolean
}

interface Props {
  /** May come later than the page. */
  title?: string
  level?: 'h1' | 'h3'
  /** The first is what begins now; the others come later. */
  stages: Stage[]
  cta: string
  progress?: boolean
  onStart(): void
}

/** What lies ahead, and how long it takes. */
export function IntroductionPage({ title, level = 'h1', stages, cta, progress, onStart }: Props) {
  const content = (
    <>
      {title ? (
        <HeadingNext level={level} size="md" align="center" sx={{ marginBottom: '$px16' }}>
          {title}
        </HeadingNext>
      ) : null}
      {stages.map((stage, index) => (
        <NumberedItem
          key={stage.title}
          number={stages.length > 1 ? index + 1 : undefined}
          isDone={stage.isDone}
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
    <Button sx={{ alignSelf: 'stretch' }} progress={progress} onPress={() => onStart()}>
      {cta}
    </Button>
  )
  return <BaseLandingAndOnboardingScreen tumbit="blink" hasFloatingItems content={content} ctas={start} />
}
