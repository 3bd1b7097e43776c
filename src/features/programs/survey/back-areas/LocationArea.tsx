/*
 * Places one pressable area on the drawing, with a check mark that fades in when it is chosen.
 * Area and check mark are both laid out absolutely, so neither moves anything else.
 */
import { StyleSheet } from 'react-native'
import { colors, Icon, minimumTouchSize, MotionView, PressArea } from '@/design-system'
import { useT } from '../../typed'
import type { BackPainLocationArea } from './areas'

interface Props {
  area: BackPainLocationArea
  scale: number
  selected: boolean
  onPress(): void
}

export function LocationArea({ area, scale, selected, onPress }: Props) {
  const t = useT()
  // On a small scale an area stops shrinking at the touch size. It grows around its middle, since
  // `left` and `top` subtract half of the final size: at scale 1, the upper back starts at 195 -
  // 46 = 149.
  const width = Math.max(area.width * scale, minimumTouchSize)
  const height = Math.max(area.height * scale, minimumTouchSize)
  const round = { borderRadius: height / 2 }
  return (
    <PressArea
      role="checkbox"
      aria-checked={selected}
      aria-label={t(`healthProgram:survey.backArea.${area.name}`)}
      haptic="key"
      onPress={onPress}
      style={[
        styles.area,
        round,
        { width, height, left: area.x * scale - width / 2, top: area.y * scale - height / 2 },
      ]}
    >
      <MotionView style={[styles.choice, round, { opacity: selected ? 1 : 0, transitionDuration: 400 }]}>
        <Icon visual="CheckAlt" size="size20" color="pink900" />
      </MotionView>
    </PressArea>
  )
}

/**
 * The inset of -2 makes the choice cover the area's own border, which is 2 wide.
 */
const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    borderWidth: 2,
    borderColor: colors.action300,
    backgroundColor: colors.whiteAlpha600,
  },
  choice: {
    position: 'absolute',
    inset: -2,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: colors.pink900,
    backgroundColor: colors.pink100,
  },
})
