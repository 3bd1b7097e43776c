/*
 * Adapts Tag to other prop names: variant is handed on as color, onRemove as onClose, and size
 * falls back to size16.
 */
import { Tag, type TagProps } from './Tag'

export interface TagNextProps extends Pick<TagProps, 'children' | 'size' | 'iconVisual'> {
  variant?: TagProps['color']
  onRemove?: () => void
  closeButtonArialLabel?: string
}

export const TagNext = ({
  variant,
  size = 'size16',
  onRemove,
  closeButtonArialLabel,
  ...rest
}: TagNextProps) => (
  <Tag {...rest} color={variant} size={size} onClose={onRemove} closeLabel={closeButtonArialLabel} />
)
