/*
 * Draws a general dialog: an optional header, then whatever children it is given, with ButtonsRow
 * for the buttons at their end. DialogLayer dims the page and asks to close, and Header, drawn
 * within it, adds the title and a cross. Both call the same onClose, and the dialog goes only when
 * the caller changes isOpen.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Spacer } from '../../box/Spacer'
import { HStack, VStack } from '../../box/stacks'
import { Heading } from '../../typography/Heading'
import { Text } from '../../typography/Text'
import { BackButton } from '../buttons/BackButton'
import { Frame } from '../layout/Frame'
import { DialogLayer } from './DialogLayer'
import { useTitleId } from './titleId'

interface HeaderProps {
  title?: string
  description?: ReactNode
  onClose?: () => void
  /** Escape and a press beside the dialog still ask to close. */
  forceHideCloseButton?: boolean
}

export interface ModalProps extends HeaderProps {
  isOpen?: boolean
  /** Laid over the dimmed ground and the card. */
  styles?: { overlay?: StyleProp<ViewStyle>; content?: StyleProp<ViewStyle> }
  children?: ReactNode
}

function Header({ title, description, onClose, forceHideCloseButton }: HeaderProps) {
  const titleId = useTitleId()
  const hasText = Boolean(title || description)
  // Without onClose a cross would do nothing, so none is drawn.
  const canClose = onClose && !forceHideCloseButton
  // Leaves out the spacer too, so that the children begin right at the top of the card's padding.
  if (!hasText && !canClose) return null
  return (
    <>
      <HStack gap="$px16" sx={{ flexGrow: 1, alignItems: 'flex-start', justifyContent: 'flex-end' }}>
        {hasText && (
          <VStack gap="$px4" sx={{ flex: 1, paddingTop: '$px16' }}>
            {title ? (
              <Heading id={titleId} variant="sm" marginBottom={0}>
                {title}
              </Heading>
            ) : null}
            {description ? (
              <Text size="size14" color="grey800">
                {description}
              </Text>
            ) : null}
          </VStack>
        )}
        {canClose && <BackButton variant="cross" onClick={() => onClose()} />}
      </HStack>
      <Spacer size="$px24" />
    </>
  )
}

/** A dialog in the middle of the page. Its caller opens and closes it. */
export function Modal({ isOpen, styles, children, ...header }: ModalProps) {
  if (!isOpen) return null
  // The caller's styles come last, so here, unlike in DialogBox, they can change the corners and
  // the shadow as well.
  return (
    <DialogLayer onClose={header.onClose} overlayStyle={styles?.overlay} cardStyle={[card, styles?.content]}>
      <Header {...header} />
      {children}
    </DialogLayer>
  )
}

/**
 * Keeps 24px free on either side where space is short: an overlay of 600px gives a card of 552px,
 * and from 688px on it has its full 640px.
 */
const card: ViewStyle = { width: 640, maxWidth: 'calc(100% - 48px)' as '100%' }

Modal.ButtonsRow = function ButtonsRow({ children }: { children?: ReactNode }) {
  return (
    <>
      <Spacer size="$px32" />
      <Frame direction="row" alignment="middle-right" gap={4} sx={{ flexWrap: 'wrap' }}>
        {children}
      </Frame>
    </>
  )
}
