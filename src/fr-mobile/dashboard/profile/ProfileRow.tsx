import { ListItem, type IconProps, type ListItemProps } from '@/design-system'

/** A row that leads nowhere yet is left out. */
export function ProfileRow({ icon, ...row }: ListItemProps & { icon: IconProps['visual'] }) {
  return row.onPress ? (
    <ListItem {...row} decorProps={{ type: 'icon', visual: icon, size: 'size32' }} />
  ) : null
}
