import { StyleSheet, View } from 'react-native'
import { BaseText, Box, MotionView } from '@/design-system'
import { Say } from '@/shared/common-mobile/chat/Say'

const EDGE = 48

interface Props {
  /** Such as "Get ready". */
  text: string | null
  count: number
  /** How many have passed. Nothing while the film plays. */
  second?: number
}

/** A numbered box for each second before an exercise begins. A screen reader hears the words once, not the numbers. */
export const ExerciseCountdown = ({ text, count, second }: Props) => (
  <>
    <View role="status" style={styles.unseen}>
      {text && second !== undefined && <Say words={text} />}
    </View>
    {second !== undefined && (
      <Box aria-hidden style={styles.layer}>
        {text && (
          <BaseText size="size24" weight="medium" color="white">
            {text}
          </BaseText>
        )}
        <Box sx={{ flexDirection: 'row', gap: '$px8' }}>
          {Array.from({ length: count }, (_, index) => (
            <ExerciseCountdownItem key={index} index={index} hasLeft={second >= count - index - 1} />
          ))}
        </Box>
      </Box>
    )}
  </>
)

/** Its white half slides out to the left when its second begins. */
const ExerciseCountdownItem = ({ index, hasLeft }: { index: number; hasLeft: boolean }) => (
  <Box style={styles.item}>
    <MotionView style={[styles.fill, hasLeft && leaving]} />
    <BaseText size={20} weight="medium" color={hasLeft ? 'white' : 'grey800'}>
      {index + 1}
    </BaseText>
  </Box>
)

const out = { transform: [{ translateX: -EDGE }] }
const leaving = {
  ...out,
  animationName: { from: { transform: [{ translateX: 0 }] }, to: out },
  animationDuration: 500,
  animationTimingFunction: 'ease-in-out',
} as const

const styles = StyleSheet.create({
  unseen: { position: 'absolute', bottom: 0, width: 1, height: 1, overflow: 'hidden', opacity: 0 },
  layer: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    // Clear of the play button.
    justifyContent: 'flex-end',
    paddingBottom: 16,
    gap: 16,
    backgroundColor: '#00000066',
    pointerEvents: 'none',
  },
  item: {
    width: EDGE,
    height: EDGE,
    borderRadius: 20,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ffffff33',
  },
  fill: { position: 'absolute', inset: 0, backgroundColor: 'white' },
})
