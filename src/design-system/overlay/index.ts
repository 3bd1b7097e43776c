export { BottomSheet, type BottomSheetModalProps } from './BottomSheet'
export { Sheet, type SheetProps } from './Sheet'
export type { BottomSheetViewProps } from './SheetContent'
