import { ListItem, type ListItemProps } from '@/design-system'
import { links } from '@/platform/links'

interface Props extends Pick<ListItemProps, 'variant'> {
  searchText?: string
  /** In place of what is searched for. */
  text?: string
  onPress?: () => void
}

export function GoogleSearchActionButton({ variant, searchText, text, onPress }: Props) {
  if (!searchText) return null
  return (
    <ListItem
      variant={variant}
      title={text || searchText}
      decorProps={{ type: 'icon', visual: 'MagnifyingGlass', size: 'size32', variant: 'action' }}
      onPress={() => {
        onPress?.()
        void links.open(`https://www.google.com/search?q=${encodeURIComponent(searchText)}`)
      }}
    />
  )
}
