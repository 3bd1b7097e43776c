/*
 * Draws a modal that covers the page and is open while the current modal name equals its own.
 * FullWidthModal compares the names and gives PageOverlay the container and the function that
 * closes. Inside it, Panel slides and scrolls, with the Header stuck to its top, and the div after
 * it is the slot into which FullWidthModalFooter portals its children. Through a context, Panel
 * hands the content its own element and the scroll offset. useFullWidthModal ties a name to a
 * modal and to the functions that show and hide it.
 */
import { use, useImperativeHandle, useMemo, useRef, type ReactNode, type Ref } from 'react'
import { StyleSheet, type StyleProp, type View, type ViewStyle } from 'react-native'
import { VStack } from '../../box/stacks'
import { Spacer } from '../../box/Spacer'
import { MotionView } from '../../motion/MotionView'
import { colors } from '../../tokens/colors'
import type { Color } from '../../tokens/resolveColor'
import { BaseText } from '../../typography/BaseText'
import { BackButton } from '../buttons/BackButton'
import { scrolls } from '../css/scrolls'
import { Frame } from '../layout/Frame'
import { useResponsiveBreakpoints } from '../layout/useResponsiveBreakpoints'
import { FullWidthModalContext } from './FullWidthModalContext'
import { FullWidthModalFooter, footerSlot } from './FullWidthModalFooter'
import { FullWidthModalStepsSideBarWrapper } from './FullWidthModalSteps'
import { ModalQueryParamsContext } from './ModalQueryParamsContext'
import { useCurrentFullWidthModalName, useHideFullWidthModal, useShowFullWidthModal } from './modalState'
import { PageOverlay } from './PageOverlay'
import { sliding, useIsThere } from './sliding'
import { TitleIdContext, useTitleId } from './titleId'

interface HeaderProps {
  title?: ReactNode
  subtitle?: ReactNode
  onBack?: () => void
  backButtonLabel?: string
  onClose?: () => void
  closeButtonLabel?: string
  showCloseButton?: boolean
  /** Of the header, which stays at the top while the panel scrolls. */
  zIndex?: number
  headerBackgroundColor?: Color
}

export interface FullWidthModalProps extends HeaderProps {
  /** It is open while the page's address names it. */
  name: string
  /** The content ends at the footer, without a space below it. */
  containsFooter?: boolean
  /** Is added wherever the panel scrolls to, such as the height of what stays at its top. */
  scrollOffset?: number
  style?: StyleProp<ViewStyle>
  children?: ReactNode
  /** Receives the panel, which scrolls. */
  ref?: Ref<View>
}

function Header({
  title,
  subtitle,
  onBack,
  backButtonLabel,
  onClose,
  closeButtonLabel,
  showCloseButton = true,
  zIndex = 1000,
  headerBackgroundColor = 'white',
}: HeaderProps) {
  const titleId = useTitleId()
  const isNarrow = useResponsiveBreakpoints().md
  // Drawn in one of two places: above the buttons when narrow, else between them. There the
  // columns on both sides have flex 1 and are drawn even without a button, which keeps the titles
  // in the middle.
  const titles = (title || subtitle) && (
    <VStack sx={{ flexShrink: 1 }}>
      {title ? (
        <BaseText id={titleId} role="heading" aria-level={2} color="grey700" align="center">
          {title}
        </BaseText>
      ) : null}
      {subtitle ? (
        <BaseText color="grey700" align="center">
          {subtitle}
        </BaseText>
      ) : null}
    </VStack>
  )
  return (
    <Frame
      padding={{ horizontal: 6, vertical: 4 }}
      gap={3}
      backgroundColor={headerBackgroundColor}
      style={[styles.header, { zIndex }]}
    >
      {isNarrow && titles}
      <Frame direction="row" alignment="middle-center" distribution="space-between" gap={4}>
        <VStack sx={{ flex: 1, alignItems: 'flex-start' }}>
          {onBack && <BackButton label={backButtonLabel} onClick={() => onBack()} />}
        </VStack>
        {!isNarrow && titles}
        <VStack sx={{ flex: 1, alignItems: 'flex-end' }}>
          {showCloseButton && (
            <BackButton variant="cross" label={closeButtonLabel} onClick={() => onClose?.()} />
          )}
        </VStack>
      </Frame>
    </Frame>
  )
}

interface PanelProps extends Omit<FullWidthModalProps, 'name'> {
  isOpen: boolean
}

function Panel({ isOpen, containsFooter, scrollOffset = 0, style, children, ref, ...header }: PanelProps) {
  const panel = useRef<View>(null)
  // The panel needs a ref of its own for the context below, so the caller's ref is filled from it.
  // This happens after the panel is mounted, so current is set by then.
  useImperativeHandle(ref, () => panel.current!, [])
  // One id must not stand on two headings. If the header has a title, that title takes the id and
  // the content gets undefined; if not, the id is passed on for a FullWidthModal.Title in the
  // content.
  const titleId = useTitleId()
  const isThere = useIsThere(isOpen)
  // Stays the same object until scrollOffset changes, so that drawing the panel again doesn't by
  // itself redraw all that reads the context.
  const context = useMemo(
    () => ({ modalElementRef: panel, isRenderedInModal: true, offset: scrollOffset }),
    [scrollOffset],
  )
  return (
    <MotionView
      ref={panel}
      style={[
        styles.panel,
        sliding(isOpen, [{ translateY: '6%' }], 200),
        !containsFooter && { paddingBottom: 96 },
        style,
      ]}
    >
      <Header {...header} />
      <TitleIdContext value={header.title ? undefined : titleId}>
        <FullWidthModalContext value={context}>{isThere && children}</FullWidthModalContext>
      </TitleIdContext>
    </MotionView>
  )
}

/** Covers the page. Once closed it keeps its panel, unseen, but not what it held. */
export function FullWidthModal({ name, onClose, ...panel }: FullWidthModalProps) {
  const isOpen = useCurrentFullWidthModalName() === name
  const hide = useHideFullWidthModal()
  // A caller's onClose replaces hide and isn't called in addition to it. Such a caller has to
  // change the address itself, or the modal stays open.
  const close = onClose ?? hide
  return (
    <PageOverlay containerId={use(ModalQueryParamsContext).fullscreenModalId} isOpen={isOpen} onClose={close}>
      <Panel {...panel} isOpen={isOpen} onClose={close} />
      {/* The content outlasts the panel by a moment, and its footer would hang in the air. */}
      <div id={footerSlot(name)} hidden={!isOpen} />
    </PageOverlay>
  )
}

interface FullWidthModalTitleProps {
  decor?: ReactNode
  title?: ReactNode
  description?: ReactNode
}

/**
 * A heading within the content, for a modal whose header has no title of its own.
 */
function FullWidthModalTitle({ decor, title, description }: FullWidthModalTitleProps) {
  return (
    <VStack>
      {decor}
      <BaseText id={useTitleId()} role="heading" aria-level={2} size="size24" weight="medium">
        {title}
      </BaseText>
      <Spacer size="$px24" />
      <BaseText size="size14" color="grey800">
        {description}
      </BaseText>
    </VStack>
  )
}

FullWidthModal.Title = FullWidthModalTitle
FullWidthModal.Footer = FullWidthModalFooter
FullWidthModal.SideBarWrapper = FullWidthModalStepsSideBarWrapper

/** The modal of this name, and what opens and closes it. */
export function useFullWidthModal(name: string) {
  const show = useShowFullWidthModal()
  const hide = useHideFullWidthModal()
  // Made once for each name. A new function on each render would be a new component type to React,
  // which would unmount the modal and lose the state of its content.
  const Modal = useMemo(
    () =>
      function NamedModal(props: Partial<FullWidthModalProps>) {
        // The props follow the name, so a name among them would win over the bound one.
        return <FullWidthModal name={name} {...props} />
      },
    [name],
  )
  // The middle function is a new one on each render, so an effect that lists it as a dependency
  // would run each time.
  return [Modal, () => show(name), hide] as const
}

/**
 * The header sticks within the panel because the panel is what scrolls. React Native's types don't
 * know 'sticky', hence the cast.
 */
const styles = StyleSheet.create({
  panel: {
    flex: 1,
    backgroundColor: colors.white,
    ...scrolls,
  },
  header: { position: 'sticky' as 'relative', top: 0 },
})
