/*
 * Draws a dialog that asks for one decision, with the text and content above a row of buttons.
 * DialogBox leaves the dimmed page, Escape and the press beside the card to DialogLayer, and
 * Content fills the card. The cross and those two ways out all end in the same onClose. Nothing
 * here changes isOpen, so the dialog stays until the caller reacts to a callback.
 */
import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Spacer } from '../../box/Spacer'
import { HStack } from '../../box/stacks'
import { shadows } from '../../tokens/shadows'
import { sizes } from '../../tokens/sizes'
import { BaseText } from '../../typography/BaseText'
import { BackButton } from '../buttons/BackButton'
import { Button, type ButtonProps } from '../buttons/Button'
import { Tag } from '../labels/Tag'
import { DialogLayer } from './DialogLayer'
import { useTitleId } from './titleId'

interface ContentProps {
  /** An illustration. */
  visual?: ReactNode
  tag?: string
  title?: ReactNode
  description?: ReactNode
  children?: ReactNode
  okLabel?: string
  okVariant?: ButtonProps['variant']
  okProgress?: boolean
  onOK?: () => void
  /** Without it there is no way to cancel but `onClose`. */
  cancelLabel?: string
  /** In place of `onClose`. */
  onCancel?: () => void
  onClose?: () => void
}

export interface DialogBoxProps extends ContentProps {
  isOpen?: boolean
  /** Changes the card, but for its corners and its shadow. */
  contentStyle?: StyleProp<ViewStyle>
}

/**
 * onClose has to stand before onCancel in this list, since a default value can read only what was
 * destructured before it.
 */
function Content({
  visual,
  tag,
  title,
  description,
  children,
  okLabel,
  okVariant = 'primary',
  okProgress,
  onOK,
  cancelLabel,
  onClose,
  onCancel = onClose,
}: ContentProps) {
  const titleId = useTitleId()
  return (
    <>
      {visual}
      {tag ? (
        <>
          <Tag color="pink">{tag}</Tag>
          <Spacer size="$px8" />
        </>
      ) : null}
      <Spacer size="$px16" />
      <HStack gap="$px16">
        <BaseText
          id={titleId}
          role="heading"
          aria-level={2}
          size="$text400"
          weight="medium"
          sx={{ flex: 1, alignSelf: 'flex-end' }}
        >
          {title}
        </BaseText>
        {onClose && <BackButton variant="cross" onClick={() => onClose()} />}
      </HStack>
      {description ? <BaseText sx={{ marginTop: '$px8' }}>{description}</BaseText> : null}
      {children ? (
        <>
          <Spacer size="$px24" />
          {children}
        </>
      ) : null}
      <Spacer size="$px24" />
      <HStack gap="$px16" sx={{ flexWrap: 'wrap', justifyContent: 'flex-end' }}>
        {cancelLabel ? (
          <Button size="md" variant="secondary" onClick={() => onCancel?.()}>
            {cancelLabel}
          </Button>
        ) : null}
        <Button size="md" variant={okVariant} progress={okProgress} onClick={() => onOK?.()}>
          {okLabel}
        </Button>
      </HStack>
    </>
  )
}

/** Asks for one decision. Its caller opens and closes it. */
export function DialogBox({ isOpen, contentStyle, ...content }: DialogBoxProps) {
  // Closing unmounts the content, so any state inside it starts afresh at the next opening.
  if (!isOpen) return null
  // Later styles win in this array: contentStyle can change the width given by card, but the
  // corners and the shadow come after it.
  return (
    <DialogLayer
      onClose={content.onClose}
      cardStyle={[card, contentStyle, sizes.borderRadius.size16, shadows.md]}
    >
      <Content {...content} />
    </DialogLayer>
  )
}

/**
 * Leaves 30px on either side until a limit is met: in an overlay 400px wide the card takes 340px,
 * from 610px on it stays at 550px, and below 340px it stays at 280px. The cast is there because
 * the style type doesn't accept calc().
 */
const card: ViewStyle = { width: 'calc(100% - 60px)' as '100%', minWidth: 280, maxWidth: 550 }
