import {
  createContext,
  use,
  useEffect,
  useId,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { createPortal } from 'react-dom'
import { useLatest } from '@/foundation/hooks'
import { moveFocus } from '@/platform/focus'
import type { MotionStyle } from '../../motion/motionStyle'
import { useT } from '../../texts/useT'
import { holdPage } from './holdPage'

/** The id that the title of the dialog around it takes, since that is what the dialog is called. */
export const TitleIdContext = createContext<string | undefined>(undefined)
export const useTitleId = () => use(TitleIdContext)

/** How long an overlay keeps its content once it closes. */
const LEAVING = 500

/** The element with this id, once the page has it. With `retry` it is looked for until then. */
export function usePageElement(id: string, retry?: number) {
  const [element, setElement] = useState<HTMLElement | null>(null)
  useEffect(() => {
    const find = () => setElement(document.getElementById(id))
    find()
    if (!retry || element) return
    const timer = setInterval(find, retry)
    return () => clearInterval(timer)
  })
  return element
}

/** Whether an overlay still has its content. */
export function useIsThere(isOpen: boolean) {
  const [isThere, setIsThere] = useState(isOpen)
  if (isOpen && !isThere) setIsThere(true)
  useEffect(() => {
    if (isOpen || !isThere) return
    const timer = setTimeout(() => setIsThere(false), LEAVING)
    return () => clearTimeout(timer)
  }, [isOpen, isThere])
  return isThere
}

/**
 * Slides from where it rests to its place and back. At rest it can't be seen nor reached, but only once it is there:
 * nothing takes the focus while it is unseen, so it shows at once when it opens.
 */
export const sliding = (isOpen: boolean, rest: ViewStyle['transform'], milliseconds: number): MotionStyle =>
  isOpen
    ? { transform: [], transitionProperty: 'transform', transitionDuration: milliseconds }
    : {
        ...({ visibility: 'hidden' } as ViewStyle),
        transform: rest,
        transitionDuration: milliseconds,
        transitionTimingFunction: 'ease-out',
      }

/** The first of these that can take the focus by the Tab key gets it. */
const focusFirst = (elements: Iterable<HTMLElement>) => {
  for (const element of elements) {
    if (element.tabIndex < 0) continue
    element.focus()
    if (document.activeElement === element) return
  }
}

interface PageOverlayProps {
  /** Without an element of this id in the page, nothing is drawn. */
  containerId: string
  isOpen: boolean
  /** Asked for by Escape. */
  onClose: () => void
  /** What a screen reader calls it as long as nothing in it is its title. */
  label?: string
  ref?: Ref<View>
  children: ReactNode
}

/** A dialog in the page's own container. While it is open it holds the focus, which then returns to what had it. */
export function PageOverlay({ containerId, isOpen, onClose, label, ref, children }: PageOverlayProps) {
  const t = useT()
  const titleId = useId()
  const container = usePageElement(containerId)
  const dialog = useRef<View>(null)
  const close = useLatest(onClose)
  useImperativeHandle(ref, () => dialog.current!)

  useEffect(() => {
    if (!container || !isOpen) return
    const opener = document.activeElement as HTMLElement | null
    const release = holdPage(container)
    moveFocus(dialog.current)
    // On release, as modals do. One that is open above has the focus, and so gets the key alone.
    const closeOnEscape = ({ key, target }: KeyboardEvent) => {
      const isOurs = container.contains(target as Node) || (target === document.body && !container.inert)
      if (key === 'Escape' && isOurs) close.current()
    }
    document.addEventListener('keyup', closeOnEscape)
    return () => {
      document.removeEventListener('keyup', closeOnEscape)
      release()
      opener?.focus({ preventScroll: true })
    }
  }, [container, isOpen, close])

  if (!container) return null
  const stops = () =>
    [...(dialog.current as unknown as HTMLElement).querySelectorAll<HTMLElement>('*')].slice(1, -1)
  return createPortal(
    <View
      ref={dialog}
      {...(isOpen && {
        role: 'dialog',
        'aria-modal': true,
        'aria-labelledby': titleId,
        'aria-label': label ?? t('ondrel:Sheet.name'),
      })}
      tabIndex={-1}
      style={styles.dialog}
    >
      {/* The Tab key goes round and round. */}
      {isOpen && <View tabIndex={0} onFocus={() => focusFirst(stops().reverse())} />}
      <TitleIdContext value={titleId}>{children}</TitleIdContext>
      {isOpen && <View tabIndex={0} onFocus={() => focusFirst(stops())} />}
    </View>,
    container,
  )
}

const styles = StyleSheet.create({
  dialog: {
    position: 'absolute',
    inset: 0,
    pointerEvents: 'box-none',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
})
