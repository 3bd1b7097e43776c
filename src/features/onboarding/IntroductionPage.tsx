import type { ReactNode } from 'react'
import { Button, HeadingNext, Text, VStack } from '@/design-system'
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
  /** The first is what begins now; the others come later. */
  stages: Stage[]
  cta: string
  progress?: boolean
  onStart(): void
  /** Below the button: what else the member can do now. */
  children?: ReactNode
}

/** What lies ahead, and how long it takes. */
export function IntroductionPage(props: Props) {
  const { title, stages, cta, progress, onStart, children } = props
  const content = (
    <>
      {title ? (
        <HeadingNext level="h1" size="md" align="center" sx={{ marginBottom: '$px16' }}>
          {title}
        </HeadingNext>
      ) : null}
      {stages.map((stage, index) => (
        <NumberedItem
          key={stage.title}
          number={index + 1}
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
  const ctas = (
    <VStack gap="$px8" sx={{ alignSelf: 'stretch' }}>
      <Button progress={progress} onPress={() => onStart()}>
        {cta}
      </Button>
      {children}
    </VStack>
  )
  return <BaseLandingAndOnboardingScreen tumbit="blink" hasFloatingItems content={content} ctas={ctas} />
}
