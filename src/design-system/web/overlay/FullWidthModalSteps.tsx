/*
 * Draws the steps of a flow as a list beside the content of the current one. The wrapper lays out
 * both and passes the steps on, the list turns each position into a state, and a step takes its
 * weight, color, background and tick from that state. No state is kept here: the caller moves
 * through the flow by changing activeIndex.
 */
import type { ReactNode } from 'react'
import { Box } from '../../box/Box'
import { VStack } from '../../box/stacks'
import { Icon } from '../../icon/Icon'
import { useT } from '../../texts/useT'
import { BaseText } from '../../typography/BaseText'
import { Frame } from '../layout/Frame'

interface FullWidthModalStepsProps {
  steps: readonly string[]
  /** All before it are done. */
  activeIndex: number
}

/**
 * The keys are also the states a step can be in, since the type of state is derived from them.
 */
const colors = { done: 'grey800', active: 'action500', next: 'grey700' } as const

function FullWidthModalStep({ title, state }: { title: string; state: keyof typeof colors }) {
  const t = useT()
  const isActive = state === 'active'
  return (
    <Frame
      role="listitem"
      aria-current={isActive ? 'step' : undefined}
      direction="row"
      alignment="middle-left"
      distribution="space-between"
      padding={{ horizontal: 4, vertical: 3 }}
      gap={3}
      borderRadius="size12"
      backgroundColor={isActive ? 'action50' : undefined}
    >
      <BaseText weight={isActive ? 'medium' : 'regular'} color={colors[state]} sx={{ flexShrink: 1 }}>
        {title}
      </BaseText>
      {state === 'done' && (
        <Icon visual="Check" size="size16" variant="action500" aria-label={t('ondrel:Timeline.done')} />
      )}
    </Frame>
  )
}

/**
 * The title serves as key, so no two steps may share one. With three steps and an activeIndex of
 * 1, the first is done, the second active and the third next; with 3, all are done.
 */
const FullWidthModalSteps = ({ steps, activeIndex }: FullWidthModalStepsProps) => (
  <Frame role="list" gap={2}>
    {steps.map((title, index) => (
      <FullWidthModalStep
        key={title}
        title={title}
        state={index < activeIndex ? 'done' : index === activeIndex ? 'active' : 'next'}
      />
    ))}
  </Frame>
)

interface FullWidthModalStepsSideBarWrapperProps extends FullWidthModalStepsProps {
  /** Below the steps. */
  subStepsContent?: ReactNode
  /**
   * Between the steps and the content, and also between the steps and what is below them, but only
   * from $lg on. Under that size both gaps are $px32.
   */
  gap?: number
  children?: ReactNode
}

/** The steps of a flow beside the one that is shown, or above it where the window is too narrow for both. */
export function FullWidthModalStepsSideBarWrapper({
  steps,
  activeIndex,
  subStepsContent,
  gap = 80,
  children,
}: FullWidthModalStepsSideBarWrapperProps) {
  return (
    <Box
      sx={{
        width: '100%',
        maxWidth: 1600,
        marginHorizontal: 'auto',
        gap: '$px32',
        padding: '$px24',
        $lg: { flexDirection: 'row', gap, paddingVertical: 60, paddingHorizontal: 120 },
      }}
    >
      <VStack sx={{ gap: '$px32', $lg: { width: 240, gap } }}>
        <FullWidthModalSteps steps={steps} activeIndex={activeIndex} />
        {subStepsContent}
      </VStack>
      <Box sx={{ $lg: { flex: 1, minWidth: 0 } }}>{children}</Box>
    </Box>
  )
}
