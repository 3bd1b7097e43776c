import type { ReactNode } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { Box } from '@/design-system'
import { useInsets } from '@/design-system/screen/surroundings'
import { moveFocus } from '@/platform/focus'

interface Props {
  label: string
  children: ReactNode
}

/** Lies over a film that waits: a card, with the ways on below it. */
export function HealthProgramExerciseOverlay({ label, children }: Props) {
  const { top, bottom } = useInsets()
  return (
    <Box style={styles.layer}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.content, { paddingTop: top + 64, paddingBottom: bottom + 24 }]}
      >
        {/* The controls that had the focus are gone. */}
        <Box ref={moveFocus} tabIndex={-1} role="group" aria-label={label} style={styles.group}>
          {children}
        </Box>
      </ScrollView>
    </Box>
  )
}

/** With what it shows above, and its words on the darkened foot. */
export const OverlayCard = ({ children }: { children: ReactNode }) => (
  <Box sx={{ shadowPreset: 'lg', borderRadius: '$px16' }} style={styles.card}>
    <Box style={styles.cut}>{children}</Box>
  </Box>
)

const styles = StyleSheet.create({
  layer: { position: 'absolute', inset: 0, backgroundColor: '#000000b3' },
  content: { flexGrow: 1, justifyContent: 'center', alignItems: 'center' },
  group: { width: '100%', alignItems: 'center', gap: 32, outlineWidth: 0 },
  card: { width: '100%', maxWidth: 294, aspectRatio: 0.7 },
  cut: { flex: 1, borderRadius: 16, overflow: 'hidden', justifyContent: 'flex-end' },
})
