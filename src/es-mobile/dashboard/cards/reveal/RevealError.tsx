import { Text } from '@/design-system'
import { useT } from '../../../typed'

export function RevealError() {
  const t = useT()
  return (
    <Text role="alert" color="$orange700HighContrast">
      {t('app:somethingWentWrong')}
    </Text>
  )
}
