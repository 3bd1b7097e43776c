import { Box, Emoji, Motion } from '@/design-system'
import { Interlude } from './Interlude'
import { LargeWords } from './LargeWords'

interface Props {
  message: string
  emoji?: string
  leftEyeCovered?: boolean
  rightEyeCovered?: boolean
  /** The cover slides over its half. */
  animatedCover?: boolean
}

/** A message to read from three metres away. The eye to cover is shown by its half of the screen. */
export function AcuityInterludeMessage(props: Props) {
  const { message, emoji, leftEyeCovered = false, rightEyeCovered = false, animatedCover = false } = props
  const cover = <Box sx={{ width: '100%', height: '100%', backgroundColor: 'action' }} />
  const isCovered = { left: leftEyeCovered, right: rightEyeCovered }
  return (
    <Interlude words={message}>
      {(['left', 'right'] as const).map(
        (side) =>
          isCovered[side] && (
            <Box
              key={side}
              testID={`cover-${side}`}
              sx={{
                position: 'absolute',
                top: 0,
                bottom: 0,
                [side]: 0,
                width: '50%',
                alignItems: side === 'left' ? 'flex-start' : 'flex-end',
              }}
            >
              {animatedCover ? <Motion.Grow direction="x">{cover}</Motion.Grow> : cover}
            </Box>
          ),
      )}
      {emoji && <Emoji visual={emoji} size="size48" />}
      <LargeWords size={80}>{message}</LargeWords>
    </Interlude>
  )
}
