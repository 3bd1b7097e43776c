import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { Box, Modal, ScreenHeader, useReducedMotion, type ScreenHeaderProps } from '@/design-system'

interface Props extends Pick<ScreenHeaderProps, 'emoji' | 'navIconLeft' | 'onPressNavLeft'> {
  isVisible: boolean
  /** What a screen reader calls it. */
  label: string
  /** The phone's back button. */
  onDismiss?(): void
  children: ReactNode
}

export function FullPageModal({ isVisible, label, onDismiss, children, ...header }: Props) {
  return (
    <Modal
      visible={isVisible}
      aria-label={label}
      animationType={useReducedMotion() ? 'none' : 'slide'}
      statusBarTranslucent
      onRequestClose={() => onDismiss?.()}
    >
      <Box sx={{ flex: 1, backgroundColor: 'grey100' }}>
        <ScrollView>
          <ScreenHeader {...header} />
          <Box sx={{ paddingHorizontal: '$px16', paddingTop: '$px16', paddingBottom: '$px40' }}>
            {children}
          </Box>
        </ScrollView>
      </Box>
    </Modal>
  )
}
