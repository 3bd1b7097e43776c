export type UseEscapeKey = (onPress: (() => void) | undefined) => void

/** A phone has its back key. */
export const useEscapeKey: UseEscapeKey = () => {}
