import { BottomSheet, type BottomSheetModalProps } from '@/design-system'

interface Props extends Omit<BottomSheetModalProps, 'visible' | 'closeButton'> {
  isVisible: boolean
  /** By the sheet's own close button, a tap beside it or Back. */
  onClose(): void
}

/** A sheet that belongs to its screen: a page opened from it covers it, and it is there again on the way back. */
export const InScreenBottomSheetModal = ({ isVisible, ...sheet }: Props) => (
  <BottomSheet.Modal visible={isVisible} closeButton="close" {...sheet} />
)
