import { Action } from '@/design-system'
import { useT } from '../../../typed'
import type { CoverageCategory } from '../categories'

export function CategoryRow({ category, onPress }: { category: CoverageCategory; onPress?(): void }) {
  const t = useT()
  return (
    <Action
      title={t(`app:coverage.category.${category.name}.title`)}
      subtitle={t(`app:coverage.category.${category.name}.subtitle`)}
      decorProps={{ type: 'icon', visual: category.icon, variant: category.iconVariant, size: 'size32' }}
      onPress={onPress}
    />
  )
}
