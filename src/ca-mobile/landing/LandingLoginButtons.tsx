import { Button } from '@/design-system'
import { useT } from '../typed'

export function LandingLoginButtons({ onLogin }: { onLogin(): void }) {
  const t = useT()
  return (
    <Button size="lg" onPress={onLogin}>
      {t('app:landing.endPage.cta.login')}
    </Button>
  )
}
