import { Screen } from '@/design-system'
import { useT } from '../../typed'

export default function InsuranceTabScreen() {
  const t = useT()
  return (
    <Screen.Container backgroundColor="white">
      <Screen.Nav isRoot title={t('app:tabs.insurance')} />
    </Screen.Container>
  )
}
