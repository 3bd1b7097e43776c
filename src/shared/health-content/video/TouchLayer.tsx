import type { ComponentProps, ReactNode } from 'react'
import { Platform, StyleSheet } from 'react-native'
import { Box, MotionView, PressArea } from '@/design-system'

const FADE_MS = 300

/** Lies over a film and holds its controls. A touch beside them calls them back. */
export const TouchLayer = ({ onTouch, children }: { onTouch(): void; children: ReactNode }) => (
  <Box style={styles.layer}>
    <PressArea
      role={null}
      aria-hidden
      focusable={false}
      tabIndex={-1}
      onPress={onTouch}
      style={styles.picture}
    />
    {children}
  </Box>
)

interface FadingControlsProps extends Omit<ComponentProps<typeof MotionView>, 'style'> {
  isVisible: boolean
  /** How far they slide down while they fade; up if it is negative. */
  slide: number
}

/** What the keyboard reaches must be seen, so `onFocus` calls them back too. */
export const FadingControls = ({ isVisible, slide, ...props }: FadingControlsProps) => (
  <MotionView
    {...props}
    style={{
      opacity: isVisible ? 1 : 0,
      transform: [{ translateY: isVisible ? 0 : slide }],
      pointerEvents: isVisible ? 'box-none' : 'none',
      transitionProperty: ['opacity', 'transform'],
      transitionDuration: FADE_MS,
    }}
  />
)

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    justifyContent: 'space-between',
    // Where a browser only hides what lies outside, it scrolls there once a control below takes the focus.
    overflow: Platform.OS === 'web' ? ('clip' as 'hidden') : 'hidden',
  },
  picture: { position: 'absolute', inset: 0, cursor: 'auto' },
})
