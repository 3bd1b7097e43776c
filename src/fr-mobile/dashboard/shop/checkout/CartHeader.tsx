import { Screen } from '@/design-system'
import { useT } from '../../../typed'

export function CartHeader({ partsCount }: { partsCount: number }) {
  const t = useT()
  return (
    <Screen.Title
      title={t('shop:shopCartScreen.title')}
      subtitle={partsCount > 1 && t('shop:shopCartScreen.subtitle')}
    />
  )
}
