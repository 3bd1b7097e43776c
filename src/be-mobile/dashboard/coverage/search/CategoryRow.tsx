import { Action } from '@/design-system'
import { useT } from '../../../typed'
import type { CoverageCategory } from '../categories'

interface Props {
  category: CoverageCategory
  /** In place of what belongs to the category. */
  subtitle?: string
  onPress?(): void
}

export function CategoryRow({ category, subtitle, onPress }: Props) {
  const t = useT()
  return (
    <Action
      title={t(`app:coverage.category.${category.name}.title`)}
      subtitle={subtitle ?? t(`app:coverage.category.${category.name}.subtitle`)}
      decorProps={{ type: 'icon', visual: category.icon, variant: category.iconVariant, size: 'size32' }}
      onPress={onPress}
    />
  )
}
