import { StyleSheet, View } from 'react-native'
import type { GradientName } from '@/design-system'
import { SvgLinearGradient } from '@/shared/common-mobile/charts/LineBarChart'

/** Fills its parent with a gradient of the design system, from top to bottom. */
export const BackgroundGradient = ({ gradient }: { gradient: GradientName }) => (
  <View aria-hidden style={styles.ground}>
    <View style={styles.canvas}>
      <SvgLinearGradient variant={gradient} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  ground: { position: 'absolute', inset: 0, overflow: 'hidden', pointerEvents: 'none' },
  canvas: { width: '150%', height: '150%' },
})
