import { Box, Icon, TextNext, type Color } from '@/design-system'

interface Props {
  steps: readonly { title?: string | null; subtitle?: string | null }[]
  /** The steps before it are done. They are numbered from 1. */
  currentStep?: number
  numberColor?: Color
}

export const HealthSurveyStepper = ({ steps, currentStep = 0, numberColor = '$indigo500' }: Props) => (
  <Box role="list" sx={{ gap: '$px16' }}>
    {steps.map(({ title, subtitle }, index) => {
      const isDone = index + 1 < currentStep
      return (
        <Box key={index} role="listitem" sx={{ flexDirection: 'row', alignItems: 'center', gap: '$px12' }}>
          <Box
            sx={{
              width: 32,
              height: 32,
              borderRadius: 12,
              alignItems: 'center',
              justifyContent: 'center',
              backgroundColor: isDone ? '$indigo500' : '$indigo50',
            }}
          >
            {isDone ? (
              <Icon visual="CheckAlt" size="size16" color="white" />
            ) : (
              <TextNext weight="medium" color={numberColor}>
                {index + 1}
              </TextNext>
            )}
          </Box>
          <Box sx={{ flex: 1 }}>
            {title ? (
              <TextNext weight="medium" color="$heading">
                {title}
              </TextNext>
            ) : null}
            {subtitle ? (
              <TextNext size={title ? 'size14' : 'size16'} color={title ? '$caption' : '$paragraph'}>
                {subtitle}
              </TextNext>
            ) : null}
          </Box>
        </Box>
      )
    })}
  </Box>
)
