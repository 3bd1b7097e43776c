/*
 * Draws one row of help content, an article or a section, and opens the matching newer route with
 * its slug when pressed.
 */
import { ListItem, type ListItemProps } from '@/design-system'
import { isIconNameValid } from '@/design-system/icon/iconNames'
import { useOpen } from '../../typed'
import type { HelpContentElement } from './content'

interface Props {
  item: HelpContentElement
  icon?: string
  variant?: ListItemProps['variant']
}

export function HelpContentItem({ item: { title, slug, isArticle }, icon, variant = 'action' }: Props) {
  const open = useOpen()
  // Stands in whenever isIconNameValid turns down the icon passed in, so a name from outside can't
  // reach the list item unchecked.
  const usualIcon = isArticle ? 'Document' : 'List'
  return (
    <ListItem
      variant={variant}
      title={title}
      decorProps={{ type: 'icon', size: 'size32', visual: isIconNameValid(icon) ? icon : usualIcon }}
      onPress={open(isArticle ? 'HelpArticleV2' : 'HelpSectionV2', { slug })}
    />
  )
}
