import { createContext, use, type ReactNode } from 'react'
import { Box, type BoxProps } from '../box/Box'
import type { Sx } from '../box/sx'
import { HStack, VStack } from '../box/stacks'
import { Icon } from '../icon/Icon'
import { useT } from '../texts/useT'
import { BaseText } from '../typography/BaseText'
import { hasBareText, itemsOf } from '../typography/children'

const dot = (sx: Sx) => <Box sx={{ width: 12, height: 12, borderRadius: 10, ...sx }} />

const statuses = {
  pending: { said: 'pending', mark: dot({ borderWidth: 2, borderColor: 'grey600' }) },
  nextUp: { said: 'nextUp', mark: dot({ width: 20, height: 20, borderWidth: 2, borderColor: 'action500' }) },
  ongoing: { said: 'ongoing', mark: <Icon visual="Time" color="blue900" /> },
  done: { said: 'done', mark: <Icon visual="RoundedCheck" color="grey700" /> },
  doneDiscreet: { said: 'done', mark: dot({ backgroundColor: 'grey600' }) },
  success: { said: 'done', mark: <Icon visual="RoundedCheck" color="positive700" /> },
  warning: {
    said: 'warning',
    mark: <Icon visual="TriangularExclamationMark" color="warning700HighContrast" />,
  },
  error: { said: 'error', mark: <Icon visual="RoundedExclamationMark" color="negative700" /> },
} as const
export type TimelineStatus = keyof typeof statuses

/** Undefined for a step that stands outside a container. */
const IsLastContext = createContext<boolean | undefined>(undefined)

function Container({ children, ...rest }: Pick<BoxProps, 'sx' | 'style' | 'testID' | 'children'>) {
  const steps = itemsOf(children)
  return (
    <Box role="list" {...rest}>
      {steps.map((step, index) => (
        <IsLastContext key={index} value={index === steps.length - 1}>
          {step}
        </IsLastContext>
      ))}
    </Box>
  )
}

export interface TimelineStepProps {
  status: TimelineStatus
  title: ReactNode
  /** Beside the title: a date, mostly. */
  additionalInfo?: ReactNode
  /** No line leads on from here. A container knows its last step by itself. */
  lastChild?: boolean
  children?: ReactNode
}

function Step({ status, title, additionalInfo, lastChild, children }: TimelineStepProps) {
  const t = useT()
  const isLastInContainer = use(IsLastContext)
  const isLast = lastChild ?? isLastInContainer
  const { said, mark } = statuses[status]
  return (
    <HStack role={isLastInContainer === undefined ? undefined : 'listitem'} gap="$px12">
      <Box sx={{ alignItems: 'center' }}>
        <Box
          accessible
          role="img"
          aria-label={t(`ondrel:Timeline.${said}`)}
          sx={{ width: 24, height: 24, alignItems: 'center', justifyContent: 'center' }}
        >
          {mark}
        </Box>
        {!isLast && (
          <Box
            testID="timeline-line"
            sx={{ flex: 1, width: 2, marginVertical: '$px4', borderRadius: 1, backgroundColor: 'grey200' }}
          />
        )}
      </Box>
      <VStack gap="$px4" sx={{ flex: 1, paddingBottom: isLast ? 0 : '$px24' }}>
        <HStack
          sx={{ flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', columnGap: '$px8' }}
        >
          <BaseText
            weight="medium"
            color={status === 'pending' || status === 'doneDiscreet' ? 'grey700' : 'grey900'}
          >
            {title}
          </BaseText>
          {additionalInfo ? (
            <BaseText size="size14" color="grey700">
              {additionalInfo}
            </BaseText>
          ) : null}
        </HStack>
        {hasBareText(children) ? <BaseText color="grey700">{children}</BaseText> : children}
      </VStack>
    </HStack>
  )
}

export const Timeline = { Container, Step }
