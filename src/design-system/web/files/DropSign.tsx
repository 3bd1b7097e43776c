/*
 * Draws the dashed zone with its icon, words and button, and keeps no state: the drag and the
 * press are handled outside. It serves inside the live drop area, and also alone while that area
 * loads or the zone is disabled.
 */
import { VStack } from '../../box/stacks'
import { ButtonNext } from '../../buttons/ButtonNext'
import { Icon } from '../../icon/Icon'
import { TextNext } from '../../typography/TextNext'

export interface DropSignProps {
  label: string
  or: string
  buttonLabel: string
  /**
   * Brightens the border, background and icon while a drag is over the zone.
   */
  isDragging?: boolean
  /**
   * Only fades the sign. The button goes by `onChoose`, so a zone that is still loading has a
   * resting button at full strength.
   */
  disabled?: boolean
  /** The button rests without it. */
  onChoose?: () => void
}

/** What the zone looks like. */
export const DropSign = ({ label, or, buttonLabel, isDragging, disabled, onChoose }: DropSignProps) => (
  <VStack
    gap="$px8"
    sx={{
      alignItems: 'center',
      padding: '$px24',
      borderWidth: '$px2',
      borderStyle: 'dashed',
      borderRadius: '$px24',
      borderColor: isDragging ? '$indigo300' : '$indigo50',
      backgroundColor: isDragging ? '$indigo50' : '$grey50',
      opacity: disabled ? 0.5 : 1,
    }}
  >
    <Icon visual="CloudUpload" size="size40" variant={isDragging ? 'pink-to-blue' : '$grey400'} />
    <TextNext weight="medium" size="$text300" align="center">
      {label}
    </TextNext>
    <TextNext weight="medium" size="$text200" color="$grey700">
      {or}
    </TextNext>
    <ButtonNext variant="secondary" size="sm" disabled={!onChoose} onPress={onChoose}>
      {buttonLabel}
    </ButtonNext>
  </VStack>
)
