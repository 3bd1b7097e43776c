export { BottomSheet, type BottomSheetModalProps } from './BottomSheet'
export { Modal } from './Modal'
export { Sheet, type SheetProps } from './Sheet'
export type { BottomSheetViewProps } from './SheetContent'
