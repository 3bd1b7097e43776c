import type { ReactNode } from 'react'
import { Pressable, StyleSheet } from 'react-native'
import { Modal } from '../overlay/Modal'
import { useT } from '../texts/useT'

export interface TooltipLayerProps {
  onDismiss: () => void
  children: ReactNode
}

/** Lies over the whole window, where no card can clip the tooltip. Any touch dismisses it. */
export function TooltipLayer({ onDismiss, children }: TooltipLayerProps) {
  const t = useT()
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onDismiss}
    >
      {children}
      <Pressable
        role="button"
        aria-label={t('ondrel:BackButton.close')}
        style={StyleSheet.absoluteFill}
        onPress={onDismiss}
      />
    </Modal>
  )
}
