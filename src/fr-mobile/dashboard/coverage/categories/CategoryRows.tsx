import { ListItem } from '@/design-system'
import type { CoverageCategory } from './categories'

interface Props {
  categories: CoverageCategory[]
  onPress(category: CoverageCategory): void
}

export function CategoryRows({ categories, onPress }: Props) {
  return categories.map((category) => (
    <ListItem
      key={category.name}
      title={category.title}
      subtitle={category.subtitle}
      decorProps={{ type: 'icon', visual: category.icon, variant: category.iconVariant, size: 'size32' }}
      onPress={() => onPress(category)}
    />
  ))
}
