import { Box, MotionView, Text, type MotionStyle } from '@/design-system'

interface Props {
  messages: readonly string[]
  /** Of all of them, in milliseconds. */
  totalDuration: number
}

const at = (opacity: number, translateY: number) => ({ opacity, transform: [{ translateY }] })

/** Rises into its place, and on out of it. */
const passing: MotionStyle = {
  animationName: {
    '0%': at(0, 0),
    '10%': at(0.5, -10),
    '20%': at(1, -10),
    '80%': at(1, -10),
    '90%': at(0.5, -10),
    '100%': at(0, -20),
  },
  animationTimingFunction: 'linear',
}

/** One after the other, each in the same place. They only shorten the wait, so screen readers pass them by. */
export function ComputationMessages({ messages, totalDuration }: Props) {
  const duration = totalDuration / messages.length
  return (
    <Box aria-hidden>
      {messages.map((message, index) => (
        <MotionView
          key={message}
          style={[
            { position: 'absolute', top: 10, left: 0, right: 0, opacity: 0 },
            passing,
            { animationDuration: duration, animationDelay: index * duration },
          ]}
        >
          <Text color="grey700">{message}</Text>
        </MotionView>
      ))}
    </Box>
  )
}
