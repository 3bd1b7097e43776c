import { useEffect, type ReactNode } from 'react'
import { Keyboard, Modal, Platform, StyleSheet, View } from 'react-native'
import { FullWindowOverlay } from 'react-native-screens'
import { privacyCover } from './privacyCover'
import { supportChat } from './supportChat'

export interface TopLayerProps {
  /** What a screen reader calls it. */
  label: string
  /** Android's back key, a browser's Back and Escape end here. */
  onBack(): void
  children: ReactNode
}

/** A white page above all screens, sheets and alerts. No finger, key or screen reader reaches what lies below. */
export function TopLayer({ label, onBack, children }: TopLayerProps) {
  // These have windows of their own.
  useEffect(() => {
    Keyboard.dismiss()
    void supportChat.hide()
    privacyCover.setAlertsHidden(true)
    return () => privacyCover.setAlertsHidden(false)
  }, [])

  const page = (
    <View aria-label={label} style={styles.page}>
      {children}
    </View>
  )
  // A modal comes a moment after the frame that asks for it, so the app's own view is covered too.
  return (
    <View style={styles.page}>
      {Platform.OS === 'ios' ? (
        <FullWindowOverlay unstable_accessibilityContainerViewIsModal>{page}</FullWindowOverlay>
      ) : (
        <Modal hardwareAccelerated statusBarTranslucent navigationBarTranslucent onRequestClose={onBack}>
          {page}
        </Modal>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ page: { position: 'absolute', inset: 0, backgroundColor: 'white' } })
