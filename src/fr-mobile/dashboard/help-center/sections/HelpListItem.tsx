import { ListItem, type IconName } from '@/design-system'
import { isIconNameValid } from '@/design-system/icon/iconNames'

interface Props {
  title: string
  subtitle?: string
  /** Chosen by the editors: it may not be one of ours. */
  icon?: string
  defaultIcon?: IconName
  onPress(): void
}

export function HelpListItem({ title, subtitle, icon, defaultIcon = 'Document', onPress }: Props) {
  const visual = isIconNameValid(icon) ? icon : defaultIcon
  return (
    <ListItem
      title={title}
      subtitle={subtitle}
      decorProps={{ type: 'icon', size: 'size32', visual }}
      onPress={onPress}
    />
  )
}
