/*
 * Draws a panel at the right edge of the page whose open state lives in the page's address and not
 * in the component. The name in the address is compared with `name`; closing asks for the sidebar
 * to be taken out of the address, and the render that follows finds the two unequal. PageOverlay
 * brings the container, the focus and Escape, MotionView the slide and Backdrop the dimming. The
 * content outlasts the closing for a while, so that the slide out has something to show.
 */
import { use, type ReactNode, type Ref } from 'react'
import { StyleSheet, useWindowDimensions, type StyleProp, type View, type ViewStyle } from 'react-native'
import { Spacer } from '../../box/Spacer'
import { HStack, VStack } from '../../box/stacks'
import { MotionView } from '../../motion/MotionView'
import { useT } from '../../texts/useT'
import { colors } from '../../tokens/colors'
import { HeadingNext } from '../../typography/HeadingNext'
import { TextNext } from '../../typography/TextNext'
import { BackButton } from '../buttons/BackButton'
import { scrolls } from '../css/scrolls'
import { Backdrop } from './Backdrop'
import { ModalQueryParamsContext } from './ModalQueryParamsContext'
import { useCurrentSidebarName, useHideSidebar } from './modalState'
import { PageOverlay } from './PageOverlay'
import { sliding, useIsThere } from './sliding'
import { useTitleId } from './titleId'
import { useOverlayTexts } from './texts'

/**
 * In pixels, but capped by the panel's maxWidth of 100%: `lg` in a container 700 wide gives 700
 * and not 960.
 */
const widths = { md: 480, lg: 960 }
/** Up to this width of the window no strip of the page is left beside it. */
const NARROW = 500

export interface SidebarModalProps {
  /** It is open while the page's address names it. */
  name: string
  size?: keyof typeof widths
  showBackButton?: boolean
  backButtonLabel?: string
  /** One step back in the history, unless given. */
  onGoBack?: () => void
  showCloseButton?: boolean
  closeButtonLabel?: string
  /**
   * Takes the place of removing the sidebar from the address, for the cross, the backdrop and
   * Escape alike. The panel stays open as long as the address names it, so a handler given here
   * has to see to that itself.
   */
  onClose?: () => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  ref?: Ref<View>
}

/** Slides in from the right, over the dimmed page. */
export function SidebarModal({
  name,
  size = 'md',
  showBackButton,
  backButtonLabel,
  onGoBack,
  showCloseButton = true,
  closeButtonLabel,
  onClose,
  style,
  children,
  ref,
}: SidebarModalProps) {
  const t = useT()
  const { back } = useOverlayTexts()
  const { goBack, sidebarId } = use(ModalQueryParamsContext)
  const hide = useHideSidebar()
  const close = onClose ?? hide
  // Nothing lies before a page that a link has opened in a tab of its own.
  const leave = onGoBack ?? (history.length > 1 ? goBack : hide)
  // Closing has two stages. `isOpen` turns false as soon as the address changes, which starts the
  // slide of 200 ms and lets go of the focus; `isThere` follows about 500 ms after, and then the
  // content is removed.
  const isOpen = useCurrentSidebarName() === name
  const isThere = useIsThere(isOpen)
  // At 500 the panel takes the full width; at 501 an `md` panel is 480 wide and leaves a strip of
  // 21.
  const isNarrow = useWindowDimensions().width <= NARROW
  // Stands below all the hooks, since React needs the same ones called in each render.
  if (!isThere) return null
  return (
    <PageOverlay containerId={sidebarId} isOpen={isOpen} onClose={close} ref={ref}>
      <MotionView
        style={[
          styles.panel,
          sliding(isOpen, rest, 200),
          { animationName: { from: { transform: rest } }, animationDuration: 200 },
          { width: isNarrow ? '100%' : widths[size] },
          style,
        ]}
      >
        <HStack gap="$px16" sx={{ justifyContent: 'space-between' }}>
          <VStack sx={{ flexShrink: 1 }}>
            {showBackButton && (
              <BackButton label={backButtonLabel ?? back} onClick={() => isOpen && leave()} />
            )}
          </VStack>
          {showCloseButton && (
            <BackButton
              variant="cross"
              label={closeButtonLabel ?? t('ondrel:BackButton.close')}
              onClick={() => close()}
            />
          )}
        </HStack>
        <Spacer size="$px24" />
        {children}
      </MotionView>
      {isOpen && <Backdrop opacity={0.8} onClose={close} />}
    </PageOverlay>
  )
}

interface SidebarModalTitleProps {
  decor?: ReactNode
  title: ReactNode
  description?: ReactNode
}

// Takes its id from the context that PageOverlay provides, so that the dialog's `aria-labelledby`
// finds this heading. Used twice in one sidebar, it would put the same id into the page twice.
SidebarModal.Title = function SidebarModalTitle({ decor, title, description }: SidebarModalTitleProps) {
  return (
    <VStack>
      {decor}
      <HeadingNext id={useTitleId()} level="h2" size="md" color="$grey900">
        {title}
      </HeadingNext>
      {description ? (
        <TextNext color="$grey800" sx={{ marginTop: '$px8', marginBottom: '$px32' }}>
          {description}
        </TextNext>
      ) : null}
    </VStack>
  )
}

/**
 * A fifth of the panel's own width, so 96 px for `md`. The panel needn't leave the page entirely,
 * because `sliding` hides it at rest. The keyframe starts from here too: a newly mounted element
 * has no earlier style that a transition could begin with.
 */
const rest: ViewStyle['transform'] = [{ translateX: '20%' }]

/**
 * The zIndex lifts the panel over the Backdrop, which comes after it in the tree.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    zIndex: 1,
    maxWidth: '100%',
    padding: 24,
    paddingBottom: 96,
    backgroundColor: colors.white,
    ...scrolls,
  },
})
