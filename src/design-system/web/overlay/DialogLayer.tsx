import { useEffect, useId, type ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Modal } from '../../overlay/Modal'
import { useT } from '../../texts/useT'
import { colors } from '../../tokens/colors'
import { shadows } from '../../tokens/shadows'
import { sizes } from '../../tokens/sizes'
import { scrolls } from '../css/scrolls'
import { stillPage } from './stillPage'
import { TitleIdContext } from './titleId'

interface DialogLayerProps {
  /** Asked for by Escape and by a press beside the card. */
  onClose?: () => void
  overlayStyle?: StyleProp<ViewStyle>
  cardStyle?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A card in the middle of the dimmed page, which holds the focus. Whoever draws it decides when it goes. */
export function DialogLayer({ onClose, overlayStyle, cardStyle, children }: DialogLayerProps) {
  const t = useT()
  const titleId = useId()
  useEffect(stillPage, [])
  return (
    <Modal
      transparent
      aria-labelledby={titleId}
      aria-label={t('ondrel:Sheet.name')}
      onRequestClose={() => onClose?.()}
    >
      <View style={[styles.overlay, overlayStyle]}>
        <View tabIndex={-1} style={[styles.card, cardStyle]}>
          <TitleIdContext value={titleId}>{children}</TitleIdContext>
        </View>
        {/* Not a button, which could get the focus: the keyboard has Escape. */}
        <div onClick={() => onClose?.()} style={{ position: 'absolute', inset: 0 }} />
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  overlay: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.5)' },
  card: {
    zIndex: 1,
    minHeight: 200,
    maxHeight: '100%',
    padding: 24,
    backgroundColor: colors.white,
    outlineStyle: 'solid',
    outlineWidth: 0,
    ...sizes.borderRadius.size16,
    ...shadows.md,
    ...scrolls,
  },
})
