import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/design-system'
import type { CardBackground } from './backgrounds'
import { Fur } from './Fur'

interface Props {
  backgroundImage: CardBackground
  kivomojiSize?: number
  shadow?: boolean
  topRightChildren?: ReactNode
  bottomLeftChildren?: ReactNode
  bottomRightChildren?: ReactNode
  children?: ReactNode
}

/** A card in the proportions of a bank card, with our logo and three corners to fill. */
export function InsuranceCard({ backgroundImage, kivomojiSize = 36, shadow, children, ...corners }: Props) {
  return (
    <View style={[styles.card, shadow && styles.shadow]}>
      <View aria-hidden style={styles.background}>
        <Fur {...backgroundImage} />
      </View>
      <View style={[styles.row, styles.top]}>
        <Icon visual="KivoLogo" color="white" size={kivomojiSize} />
        {corners.topRightChildren}
      </View>
      <View style={[styles.row, styles.bottom]}>
        <View style={styles.fill}>{corners.bottomLeftChildren}</View>
        {corners.bottomRightChildren}
      </View>
      {children}
    </View>
  )
}

const RADIUS = 12

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 400,
    aspectRatio: 100 / 63,
    alignSelf: 'center',
    marginBottom: 12,
    borderRadius: RADIUS,
  },
  shadow: { boxShadow: '0 1px 1.41px rgba(0, 0, 0, 0.2)' },
  background: { position: 'absolute', inset: 0, overflow: 'hidden', borderRadius: RADIUS },
  // The corners share a row, so that a long name wraps and doesn't run under its neighbour.
  row: {
    position: 'absolute',
    left: 24,
    right: 24,
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 12,
  },
  top: { top: 15, alignItems: 'flex-start' },
  bottom: { bottom: 24, alignItems: 'flex-end' },
  fill: { flex: 1 },
})
