import { StyleSheet } from 'react-native'
import { colors } from '../tokens/colors'
import { ListItem, type ListItemProps } from './ListItem'

export interface ActionProps extends Omit<ListItemProps, 'variant'> {
  /** "dashed" is still to be filled. */
  variant?: ListItemProps['variant'] | 'dashed'
}

/** A row framed as a tile, which is pressed as a whole. */
export function Action({ variant = 'default', style, ...row }: ActionProps) {
  return (
    <ListItem
      {...row}
      variant={variant === 'dashed' ? 'default' : variant}
      style={[styles.tile, styles[variant], style]}
    />
  )
}

const styles = StyleSheet.create({
  tile: { minHeight: 76, paddingHorizontal: 16, borderRadius: 12 },
  default: { backgroundColor: colors.grey50 },
  disabled: { backgroundColor: colors.grey50 },
  action: { backgroundColor: colors.action50 },
  // The pale red: no words could be read on the strong one.
  negative: { backgroundColor: colors.negative50 },
  dashed: {
    backgroundColor: colors.white,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.grey300,
  },
})
